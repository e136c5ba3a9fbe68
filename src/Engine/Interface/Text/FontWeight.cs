namespace Quorin.Engine;

public enum FontWeight { Regular, Medium, SemiBold, Bold }
