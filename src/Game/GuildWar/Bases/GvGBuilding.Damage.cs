namespace Game.GuildWar.Bases;

// A hit shakes the building and makes it smoke; then the attack's result opens.
public partial class GvGBuilding
{
    public ViewObject smokeEffect = null!;
    public ViewObject damageMask = null!;
    public Color shockColor = Color.Parse("#FF8A7A");
    public float shockRange = 14;

    // Seconds from the hit until the shaking ends, and until all ends.
    public float shockTime = 0.6f;
    public float smokeTime = 1.3f;

    private GVGBattleInfoVO? battleInfo;
    private Action? onDamageFinished;

    public bool IsPlayingDamage => battleInfo != null;

    public void PlayDamage(GVGBattleInfoVO info, Action finish)
    {
        ResetDamage();
        (battleInfo, onDamageFinished) = (info, finish);
        Tween.Shake(OTABodyImage.Object, new Vector3(shockRange, 0, 0), shockTime);
        MainContainer.DisableTouchForAWhile(shockTime);
        OTABodyImage.texture!.Color = shockColor;
        damageMask.Active = true;
        CallLater(EndShock, shockTime);
        CallLater(EndDamage, smokeTime);
    }

    protected override void Disabled()
    {
        // A hit that is cut short still has its result. That waits a frame, for screens may be changing right now.
        if (battleInfo is { } info)
            FPSDisplay.SetTimeout(0, () => ShowResult(info));
        ResetDamage();
    }

    private static void ShowResult(GVGBattleInfoVO info) =>
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_GVG_ATTACK_BUILDING_RESULT, info);

    private void EndShock()
    {
        smokeEffect.Active = true;
        OTABodyImage.texture!.Color = Color.White;
    }

    private void EndDamage()
    {
        var info = battleInfo!;
        ResetDamage();
        onDamageFinished?.Invoke();
        ShowResult(info);
    }

    private void ResetDamage()
    {
        battleInfo = null;
        CancelCalls();
        Tween.StopAll(OTABodyImage.Object);
        smokeEffect.Active = damageMask.Active = false;
        OTABodyImage.texture?.Color = Color.White;
    }
}
