namespace Quorin;

public enum CurrencyType { None, Money, MoneyTrade, PvpDooblons }
