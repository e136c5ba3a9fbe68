namespace Quorin;

/// <summary>Reminders; the name is the reminder's id on the device.</summary>
public enum QuorinNotificationType { None, TradeCaptainRevival, ReturnGame_3, ReturnGame_7, ReturnGame_14, TakenDailyBonusWarning }
