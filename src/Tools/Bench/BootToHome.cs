namespace Tools.Bench;

/// <summary>From the program's start until the home screen has its data, for a returning player.</summary>
internal sealed class BootToHome : Figure
{
    public override string Name => "boot_to_home";

    public override double? Most => 1_500;

    public override double Measure() => Boots.Median(static boot => boot.ToHome);
}
