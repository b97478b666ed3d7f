namespace Game.Home;

/// <summary>The languages on offer: what each code is called.</summary>
public class AppLangVO
{
    public Dictionary<string, string>? lang;
}
