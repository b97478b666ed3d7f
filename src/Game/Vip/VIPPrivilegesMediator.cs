namespace Game.Vip;

/// <summary>The table of what each VIP level gives.</summary>
public partial class VIPPrivilegesMediator() : ModuleMediator(NAME)
{
    public const string NAME = "VIPPrivilegesMediator";

    public override string GetModuleName() => "module_vip_privilege";

    /// <summary>Closes the module and destroys its view, which is made anew the next time.</summary>
    public void OnClose()
    {
        Pop();
        if (ViewComponent is Component view && view.IsAlive())
            view.Object.DestroyNow();
        ViewComponent = null;
        Resources.UnloadUnused();
    }
}
