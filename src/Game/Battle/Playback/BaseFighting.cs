using System.Collections;

namespace Game.Battle.Playback;

/// <summary>
/// Plays a battle record between two forces and shows who has won. It is the base of every battle view; the screen that
/// owns the view sets the record, starts playback and hears the player's choice at the end.
/// </summary>
public partial class BaseFighting : Component
{
    public const string VictoryMessage = "OnVictory";
    public const string DefeatedMessage = "OnDefeated";

    /// <summary>The banner with the result has opened.</summary>
    public const string ResultMessage = "OnResult";

    private const float BeforeResult = 0.5f;
    private const float BeforeDefeatEcho = 1;

    private const float ShakeSeconds = 0.3f;
    private const float HurtAlpha = 0.18f;
    private const float HeavyHurtAlpha = 0.45f;
    private const float Hushed = 0.4f;
    private const float HushSeconds = 0.12f;
    private const float BlowSeconds = 0.45f;

    /// <summary>The group with the skip button; the button calls <see cref="OnSkip"/>.</summary>
    public ViewObject btnSkip = null!;

    /// <summary>The player's side.</summary>
    public BaseForce host = null!;

    public BaseForce guest = null!;
    public ViewObject go_result = null!;
    public ShowBattleResult resultTemplate = null!;

    /// <summary>Flashes when the player's side is hit. It has a fifth of the screen's size, in a group that is five times as large.</summary>
    public Sprite? hurtMask;

    /// <summary>Holds the mask, and makes it glow more the heavier the blow is.</summary>
    public Panel? hurtGlow;

    /// <summary>What lies around the fight. It steps back while a blow falls.</summary>
    public List<Panel> furniture = [];

    /// <summary>Empty for the usual one.</summary>
    public string winSound = "";

    /// <summary>The owner allows this battle to be kept as a replay.</summary>
    [SetByCode] public bool canSave;

    [SetByCode] public ShowBattleResult showResult = null!;
    [SetByCode] public BattleInfoVO data = null!;

    /// <summary>Hears the three messages.</summary>
    [SetByCode, NotCopied] public Action<string>? eventHandler;

    protected SkipType mSkipFlag;

    private bool bFatalError;
    private Routine? flash;
    private Routine? hush;

    // How hard the last blow on the player's side was.
    private Weight lastOnHost;

    public event EventHandler<SimpleEventArgs>? pkSaveHandler;
    public event EventHandler<SimpleEventArgs>? pkReplayHandler;

    /// <summary>The player leaves the result.</summary>
    public event EventHandler<SimpleEventArgs>? pkEndHandler;

    public event EventHandler<SimpleEventArgs>? pkSkipHandler;

    public enum SkipType
    {
        None = 0,
        Once = 1,

        /// <summary>This battle and those that follow in its run.</summary>
        Multi = 2,
    }

    /// <summary>How it ends, though it is still being played.</summary>
    public virtual bool IsWon => data.IsWon;

    public virtual void SetBattleData(BattleInfoVO vo)
    {
        StopPlayback();
        showResult.SetActive(false);
        data = vo;
        host.SetContent(vo);
        guest.SetContent(vo);
        btnSkip.Active = !TutorialState.AnswersForServer;
    }

    /// <summary>The game restarts: no further round begins and no result is shown.</summary>
    public void OnFatalError() => bFatalError = true;

    public virtual void OnSkip()
    {
        Skip(SkipType.Once);
        pkSkipHandler?.Invoke(this, new SimpleEventArgs());
    }

    public virtual void OnPkEnd(object? sender, SimpleEventArgs args)
    {
        StopPlayback();
        pkEndHandler?.Invoke(this, new SimpleEventArgs());
    }

    public virtual void OnPkReplay(object? sender, SimpleEventArgs args)
    {
        SoundHelper.ContinueBG();
        pkReplayHandler?.Invoke(this, new SimpleEventArgs());
    }

    public virtual void OnPkSave(object? sender, SimpleEventArgs args) => pkSaveHandler?.Invoke(this, new SimpleEventArgs());

    public virtual string GetFightingType() => "BASE";

    public void SendEventMessage(string msg) => eventHandler?.Invoke(msg);

    /// <summary>A squad of the player is hit.</summary>
    public void onHostDefent()
    {
        if (hurtMask == null)
            return;

        hurtMask.LocalScale = new Vector3(Screen.Width / 5f, Screen.Height / 5f, 0.2f);
        hurtGlow?.Alpha = lastOnHost == Weight.Heavy ? HeavyHurtAlpha : HurtAlpha;
        flash?.Stop();
        flash = StartRoutine(Flash(hurtMask));
    }

    protected override void Created()
    {
        Listen(host);
        Listen(guest);
        host.opponent = guest;
        guest.opponent = host;
        host.doDefendHandler = onHostDefent;
        host.Struck = weight =>
        {
            lastOnHost = weight;
            OnStruck(weight);
        };
        guest.Struck = OnStruck;

        showResult = resultTemplate.Copy(go_result);
        showResult.SetActive(false);
        showResult.onSaveHandler += OnPkSave;
        showResult.onReplayHandler += OnPkReplay;
        showResult.onExitHandler += OnPkEnd;

        AssetPool.Instance.Release(AssetObjectPoolId.DEFAULT);
        mStepFuncs = ListSteps();
        m_devData.StepSize = mStepFuncs.Length;
    }

    /// <summary>A draw is shown as a defeat.</summary>
    protected virtual IEnumerator _OnDrawn() => _OnDefeated();

    protected virtual IEnumerator _OnVictory()
    {
        SoundHelper.PauseBG();
        btnSkip.Active = false;
        guest.OnDefeated();
        SendEventMessage(VictoryMessage);
        yield return Wait.Seconds(BeforeResult);

        OpenBanner(isWon: true);
        SoundHelper.PlaySFX(winSound.Length > 0 ? winSound : SoundName.ON_COMBAT_VICTORY);
    }

    protected virtual IEnumerator _OnDefeated()
    {
        SoundHelper.PauseBG();
        btnSkip.Active = false;
        SendEventMessage(DefeatedMessage);
        yield return Wait.Seconds(BeforeResult);

        OpenBanner(isWon: false);
        SoundHelper.PlaySFX(SoundName.ON_COMBAT_DEFEAT_ANNOUNCE);
        yield return Wait.Seconds(BeforeDefeatEcho);

        SoundHelper.PlaySFX(SoundName.ON_COMBAT_DEFEAT_EFFECT);
    }

    /// <summary>A battle that ends or is left in the middle of a blow leaves nothing of it behind.</summary>
    private void Calm()
    {
        hurtMask?.SetActive(false);
        Tween.StopAll(host.Object);
        Tween.StopAll(guest.Object);
        foreach (var panel in furniture)
        {
            Tween.StopAll(panel.Object);
            panel.Alpha = 1;
        }
    }

    private void OnStruck(Weight weight)
    {
        Shake(weight);
        hush?.Stop();
        hush = StartRoutine(HushForBlow());
    }

    private IEnumerator HushForBlow()
    {
        Hush(true);
        yield return Wait.Seconds(BlowSeconds);
        Hush(false);
    }

    private void Hush(bool isQuiet)
    {
        foreach (var panel in furniture)
            Tween.Fade(panel.Object, isQuiet ? Hushed : 1, HushSeconds);
    }

    private void Shake(Weight weight)
    {
        float way = weight switch
        {
            Weight.Heavy => 10,
            Weight.Solid => 4,
            _ => 0,
        };
        if (way == 0)
            return;

        Tween.Shake(host.Object, new Vector3(way, way, 0), ShakeSeconds);
        Tween.Shake(guest.Object, new Vector3(way, way, 0), ShakeSeconds);
    }

    private static IEnumerator Flash(Sprite mask)
    {
        const float blink = 0.1f;
        const float fadeStep = 0.02f;
        const int fadeSteps = 10;

        mask.Alpha = 1;
        mask.SetActive(true);
        yield return Wait.Seconds(blink);
        mask.SetActive(false);
        yield return Wait.Seconds(blink);
        mask.SetActive(true);
        for (int step = fadeSteps; step >= 0; step--)
        {
            yield return Wait.Seconds(fadeStep);
            mask.Alpha = step / (float)fadeSteps;
        }
    }

    private void OpenBanner(bool isWon)
    {
        Object.GetAll<ArmySkill>().ForEach(static skill => skill.Collapse());
        bool isFree = !TutorialState.AnswersForServer;
        showResult.SetContent(isWon, isFree && pkReplayHandler != null, isFree && canSave && pkSaveHandler != null);
        SendEventMessage(ResultMessage);
    }
}
