namespace Game.Home.Bars;

/// <summary>
/// Stamina and mana of the current quest mode, each with the time until the next point. A tap offers an item that
/// refills them.
/// </summary>
public sealed partial class ABP : Component
{
    private static readonly Color Stamina = Color.Parse("#FFB635");
    private static readonly Color Mana = Color.Parse("#3784F8");
    private static readonly Color NightmareStamina = Color.Parse("#D44400");
    private static readonly Color NightmareMana = Color.Parse("#5B22BF");

    public TimeRecoverLabel recoverLabelAP = null!;
    public TimeRecoverLabel recoverLabelBP = null!;

    /// <summary>What stands around the times; hidden with them.</summary>
    public ViewObject? countdown_ap_obj;
    public ViewObject? countdown_bp_obj;

    /// <summary>What the player taps.</summary>
    public ViewObject objAP = null!;
    public ViewObject objBP = null!;

    public Widget apColor = null!;
    public Widget bpColor = null!;
    public Sprite apSpr = null!;
    public Sprite bpSpr = null!;

    /// <summary>The icons of the nightmare mode.</summary>
    public Picture napTex = null!;
    public Picture nbpTex = null!;

    /// <summary>Whose points it shows; by default those of the quest mode that the player has chosen.</summary>
    public QuestMode fixedMode;

    private QuestMode Mode => fixedMode == QuestMode.EQM_Undefined ? PlayerSettingsProxy.crtQuestMode : fixedMode;

    /// <summary>Shows what the player has now.</summary>
    public void SetContent()
    {
        if (PlayerInfoProxy.GetPlayerInfo() is not { } player)
            return;
        RefreshABP();
        bool isNightmare = Mode == QuestMode.EQM_Nightmare;
        apColor.Color = isNightmare ? NightmareStamina : Stamina;
        bpColor.Color = isNightmare ? NightmareMana : Mana;
        Start(recoverLabelAP, RecoveringPoints.StaminaOf(player, Mode));
        Start(recoverLabelBP, RecoveringPoints.ManaOf(player, Mode));
    }

    /// <summary>Shows the icons of the quest mode.</summary>
    public void RefreshABP()
    {
        bool isNightmare = Mode == QuestMode.EQM_Nightmare;
        apSpr.SetActive(!isNightmare);
        bpSpr.SetActive(!isNightmare);
        napTex.SetActive(isNightmare);
        nbpTex.SetActive(isNightmare);
        if (!isNightmare)
            return;
        napTex.Texture = Resources.Texture($"Item/{UseItemConfirmationVO.napItemID}");
        nbpTex.Texture = Resources.Texture($"Item/{UseItemConfirmationVO.nbpItemID}");
    }

    public void OnClickAP() => TryToUseAPItem(canUseDirectly: true, questMode: fixedMode);

    public void OnClickBP() => TryToUseBPItem(canUseDirectly: true, questMode: fixedMode);

    protected override void Created()
    {
        TouchEvents.Of(objAP).Click = _ => OnClickAP();
        TouchEvents.Of(objBP).Click = _ => OnClickBP();
        // Many ways lead into the other mode, and the bar stays on screen meanwhile.
        Follow(() => (PlayerInfoProxy.GetPlayerInfo(), Mode), _ => SetContent());
    }

    protected override void Enabled() => RefreshABP();

    protected override void Frame()
    {
        ShowWithTime(countdown_ap_obj, recoverLabelAP);
        ShowWithTime(countdown_bp_obj, recoverLabelBP);
    }

    private static void Start(TimeRecoverLabel label, RecoveringPoints now) =>
        label.Init(now.Points, now.Most, now.SecondsEach, now.UntilNext);

    private static void ShowWithTime(ViewObject? holder, TimeRecoverLabel label)
    {
        if (holder.IsAlive() && !label.changeTimeAlpha && label.countdown_value is { } time)
            holder.Active = time.Alpha != 0;
    }
}
