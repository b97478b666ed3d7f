using System.Collections;

namespace Game.MiniGames.SnowballFight;

/// <summary>The snowball fight: a snowy field with monsters, and what the player throws at them.</summary>
[StartupView(153, SnowFightMediator.NAME)]
public sealed partial class SnowballFightModule : Component
{
    public const int BattleFieldRow = 7;
    public const int BattleFieldColumn = 12;
    public const int MaxSkillPreviewCount = 5;
    public const int MaxAtkSequenceCount = 3;

    private const int CellSize = 65;
    private const string EffectFolder = "Center/Effects/";

    public Slider slider_hp = null!;
    public Label lab_Hp = null!;
    public SnowballField go_feildPrefab = null!;
    public ViewObject go_feildContainer = null!;
    public Slider? slider_attackPos;

    /// <summary>Moves with the chosen column.</summary>
    public ViewObject go_target = null!;

    public ViewObject go_health = null!;
    public ViewObject go_shield = null!;

    public SnowFightTopStatusBar topStatus = null!;
    public CountDown respwanTime = null!;
    public TweenPosition? tween_refreshTime;
    public OTA_Texture ota_sweepItem = null!;

    private readonly SnowballField[] arr_battleFields = new SnowballField[BattleFieldRow * BattleFieldColumn];
    private SnowballFightVO? data;
    private float hpPercent;
    private float timeStamp;

    private Stage stage;

    /// <summary>Asks whether the player buys hit points; null once that is answered.</summary>
    private ConfirmationVO? offer;

    private enum Stage
    {
        /// <summary>The player's turn.</summary>
        Still,

        /// <summary>A board is being laid out or a round played back, and touch is off.</summary>
        Moving,

        /// <summary>Another screen came meanwhile, so this one no longer shows the truth.</summary>
        CutShort,
    }

    private static SnowballFightProxy Model => SnowballFightProxy.Instance!;

    /// <summary>The board has to be asked for again.</summary>
    public bool IsCutShort => stage == Stage.CutShort;

    /// <summary>The hit points have come back since the board was loaded. When the event ends at the same time, there is no more board.</summary>
    public bool HasRested => stage == Stage.Still && data is { } board && board.respawnCountDown < board.eventCountDown && UntilRest <= 0;

    private float UntilRest => data!.respawnCountDown - (Clock.RealTime - timeStamp);

    private bool IsAllFieldClear => data?.map?.TrueForAll(cell => cell.IsEmpty) == true;

    private int AttackColumn => Math.Clamp((int)MathF.Floor((slider_attackPos?.Value ?? 0) * BattleFieldColumn), 0, BattleFieldColumn - 1);

    private static Wait seconds => Wait.Seconds(0.1f);

    /// <param name="keepsMask">The weapons may be out, and the back key shall go on closing them.</param>
    public void SetContent(SnowballFightVO? board, bool keepsMask = false)
    {
        bool isChoosing = keepsMask && CanStillBeThrown(board);
        StopRoutines();
        Enter(Stage.Still);
        go_health.Active = go_shield.Active = false;
        if (board?.map == null)
        {
            SendHome();
            return;
        }

        timeStamp = Clock.RealTime;
        data = board;
        data.HP ??= new PlayerHpVO();
        hpPercent = 1f / Math.Max(1, data.HP.max);
        SetHp(data.HP.current, data.HP.shield);
        if (offer != null && data.HP.current > 0)
            ApplicationFacade.Instance.SendNotification(ApplicationFacade.HIDE_CONFIRMATION);
        if (!keepsMask)
            ShowMask(false);
        if (!isChoosing)
            RemoveAllSkills();
        StartRoutine(BuildBoard(board.map));

        topStatus.SetLevel(board.level);
        topStatus.SetItems(board.weaponItem, board.clearItem);
        ota_sweepItem.SetItemRes(board.clearItem);
        ShowRespawnTime(false);
    }

    public void ResetAtkPos()
    {
        if (slider_attackPos is { } slider)
            slider.Value = 0.5f;
        ShowTarget();
    }

    /// <summary>Whether the player can go on. Otherwise they may buy hit points, or leave until these come back.</summary>
    public bool CheckHP()
    {
        if (data?.HP is not { current: < 1 } hp)
            return true;
        ShowRespawnTime(true);
        string text = DataStr.getString("snowfight.information.buyhp", hp.add, hp.addPrice);
        var question = new ConfirmationVO(text, "", ConfirmationVO.BUTTON_OK_CANCEL)
        {
            Dismissed = () => offer = null,
        }
            .SetConfirmCallBack((bool isYes) =>
            {
                offer = null;
                ShowRespawnTime(false);
                if (!isYes)
                    SendHome();
                else if (PlayerInfoProxy.Instance!.HaveEnoughGems(hp.addPrice))
                    Model.BoughtHpRequest();
            });
        question.ShowConfirmView();
        offer = question;
        return false;
    }

    public void ShowRespawnTime(bool isShown)
    {
        if (isShown && data != null)
        {
            respwanTime.SetActive(true);
            respwanTime.CountDownSecond = UntilRest;
        }

        tween_refreshTime?.Play(isShown);
    }

    protected override void Created()
    {
        if (slider_attackPos is { } slider)
            slider.Changed += _ => ShowTarget();
    }

    protected override void FirstShown()
    {
        effectManager = new SnowFightEffectManager();
        BindSkills();
        CollectEffects();
        go_health.Active = go_shield.Active = false;
        RemoveAllSkills();
        respwanTime.prefix = DataStr.getString("snowfight.information.refreshCountdown");
        if (tween_refreshTime is { } slide)
            slide.Finished += _ => respwanTime.SetActive(slide.Progress > 0);
    }

    protected override void Disabled()
    {
        if (stage == Stage.Moving)
            Enter(Stage.CutShort);
        timeWathcer_dontShow = null;
    }

    private static void SendHome() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.MENU_OPTION_GO_HOME);

    private void Enter(Stage next)
    {
        stage = next;
        MainContainer.DisableTouch(next == Stage.Moving, owner: this);
    }

    private IEnumerator BuildBoard(List<FieldVO> cells)
    {
        Enter(Stage.Moving);
        yield return null;
        if (!IsAllFieldClear)
        {
            if (arr_battleFields[^1] == null)
                yield return StartRoutine(MakeFields(cells));
            else
                ShowFields(cells);
            yield return null;
        }

        ShowWeapons();
        yield return null;
        Enter(Stage.Still);
        CheckData();
    }

    private void ShowFields(List<FieldVO> cells)
    {
        foreach (var (field, cell) in arr_battleFields.Zip(cells))
            field.SetContent(cell);
    }

    /// <summary>A cell each frame.</summary>
    private IEnumerator MakeFields(List<FieldVO> cells)
    {
        go_feildContainer.DestroyChildren();
        for (int row = 0; row < BattleFieldRow; row++)
        {
            var line = new ViewObject(Utils.IntToString(row), go_feildContainer) { Layer = go_feildContainer.Layer };
            for (int column = 0; column < BattleFieldColumn; column++)
            {
                int index = row * BattleFieldColumn + column;
                arr_battleFields[index] = go_feildPrefab.Copy(line, new Vector3(column * CellSize, -row * CellSize, 0));
                arr_battleFields[index].Index = index;
                if (index < cells.Count)
                    arr_battleFields[index].SetContent(cells[index]);
                yield return null;
            }
        }
    }

    private void CheckData()
    {
        if (IsAllFinished())
            return;
        if (IsAllFieldClear)
            ShowNextConfirmation();
        else
            CheckHP();
    }

    /// <summary>Tells the player so if there is no board left.</summary>
    private bool IsAllFinished()
    {
        if (data is not { IsAllFinished: true })
            return false;
        ConfirmationExtension.Tell("snowfight.information.player");
        return true;
    }

    private static void ShowNextConfirmation() => Model.NextBattle();

    private void ShowTarget()
    {
        float place = (AttackColumn - (BattleFieldColumn - 1) / 2f) * CellSize;
        go_target.LocalPosition = go_target.LocalPosition with { X = place };
        if (throwers.IsAlive())
            throwers.LocalPosition = throwers.LocalPosition with { X = place };
    }

    private void OnClearClick()
    {
        if (!IsAllFinished())
            Model.Clear();
    }

    private void OnRankClick()
    {
        // The pop-up asks for its first page while it opens.
        RankRewardMediator.Instance!.ToggleSelected = page => Model.GetRankList(page + 1);
        ApplicationFacade.Instance.SendNotification(RankRewardMediator.SHOW_VIEW, new RankRewardConfig
        {
            leftToggleText = ["snowfight.rank.single", "snowfight.rank.goal"],
            descriptionText = ["snowfight.rank.desc", "snowfight.rank.desc"],
            rankPointText = ["snowfight.rank.cardRecived", "snowfight.rank.cardRecived"],
        });
    }

    private void OnInfoBtnClick()
    {
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_FEATURE_HELP, HelpPages.HELP_TYPE.SNOW_FIGHT);
        ShowRespawnTime(true);
    }

    private void OnHomeClick() => SendHome();

    private void HideTime() => ShowRespawnTime(false);
}
