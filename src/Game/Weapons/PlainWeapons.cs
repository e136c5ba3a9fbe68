namespace Quorin.Weapons;

public class Bait : PlayerBaseWeapon;
public class Brush : PlayerBaseWeapon;
