namespace Quorin;

/// <summary>Reminders of the system.</summary>
public partial class NotificationManager : Singleton<NotificationManager>;
