namespace Quorin;

/// <summary>How far down the arm a garment goes.</summary>
enum Sleeve { None, Short, Long }
