namespace Game.Login.HumanChecks;

/// <summary>
/// The server wants to know whether a human plays. The task lies over the current screen until it is passed or failed; one
/// that comes meanwhile is left out, since the server asks again.
/// </summary>
[StartupMediator(124, ApplicationFacade.MODULE_VERIFYCODE_SHOW)]
public sealed class VerifyCodeMediator(VerifyCodeView view) : ModuleMediator(NAME, view)
{
    public const string NAME = "VerifyCodeMediator";

    private const float MaskAlpha = 0.75f;

    private VerifyCodeParam mVerifyParam = new();

    public override string GetModuleName() => NAME;

    public override void OnModuleSwitchedIn()
    {
        MainContainer.DisableTouch(false);
        MainContainer.ShowScreenMaskWithCounter(this, true, _alpha: MaskAlpha);
        mVerifyParam.deckItemVo ??= GDSProxy.Instance.gds_GetRandomItemVO();
        view.SetContent(mVerifyParam);
    }

    public override void OnModuleSwitchedOut()
    {
        MainContainer.ShowScreenMaskWithCounter(this, false);
        view.Clear();
    }

    [Hears(ApplicationFacade.MODULE_VERIFYCODE_SHOW)]
    private void Open(VerifyVO? task)
    {
        if (isPeek)
            return;
        mVerifyParam = new VerifyCodeParam { verifyVo = task };
        Push(needBottom: true);
    }

    /// <summary>Comes twice after a failure: at once and with the server's answer.</summary>
    [Hears(ApplicationFacade.MODULE_VERIFYCODE_CLOSE)]
    private void Close()
    {
        if (isPeek)
            Pop();
    }
}
