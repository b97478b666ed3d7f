namespace Game.App.Navigation;

/// <summary>Opens a module and gives it a parameter.</summary>
public sealed class OpenModuleWithParameterVO(string? moduleKey, string? parameter)
{
    public string? moduleKey = moduleKey;
    public string? parameter = parameter;
}
