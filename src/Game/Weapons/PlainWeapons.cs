namespace Quorin.Weapons;

public class Bait : PlayerBaseWeapon;
public class Katana : PlayerBaseWeapon;
public class Knukle : PlayerBaseWeapon;
public class Mace : PlayerBaseWeapon;
public class ThrowingAxe : PlayerBaseWeapon;
public class Whip : PlayerBaseWeapon;
public class Brush : PlayerBaseWeapon;
