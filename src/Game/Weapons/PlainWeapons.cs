namespace Quorin.Weapons;

public class Brush : PlayerBaseWeapon;
