namespace Game.App.Modules;

/// <summary>A module on its way to the stack; with <see cref="needBottom"/> what lies beneath stays visible.</summary>
public sealed class ModuleContextVO(IViewModule module, bool needBottom = false)
{
    public IViewModule module = module;
    public bool needBottom = needBottom;
}
