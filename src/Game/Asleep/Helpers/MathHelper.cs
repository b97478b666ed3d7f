namespace Game.Asleep.Helpers;

public static class MathHelper
{
    /// <summary>a / b rounded up; 0 when b is 0.</summary>
    public static int CeilingDivision(int a, int b) => b == 0 ? 0 : (a + b - 1) / b;
}
