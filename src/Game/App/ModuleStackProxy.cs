namespace Game.App;

/// <summary>The open modules, top first.</summary>
[StartupModel(15)]
public partial class ModuleStackProxy() : Proxy(NAME)
{
    public const string NAME = "ModuleStackProxy";

    private readonly Stack<IViewModule> moduleStack = new();

    /// <summary>Name of the top module, empty when there is none.</summary>
    public string PeekModule() => moduleStack.TryPeek(out IViewModule? top) ? top.GetModuleName() ?? "" : "";
}
