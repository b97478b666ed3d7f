namespace Game.MiniGames.SnowballFight;

/// <summary>One cell of the board: snow, a monster or nothing.</summary>
public sealed class SnowballField : Component
{
    private const string StillAtlas = "SnowFightAtlas";
    private const float StillSize = 64;
    private const float MovingSize = 90;
    private const float IdlePause = 10;
    private const float ShortestFirstPause = 5;

    public Sprite spr_icon = null!;
    public Label lab_atk = null!;
    public Label lab_hp = null!;
    public Label lab_sleep = null!;

    /// <summary>What is shown beside the attack and the hit points of a monster.</summary>
    public ViewObject signs = null!;

    public ViewObject attackSign = null!;
    public ViewObject sleepSign = null!;
    public ViewObject shadow = null!;

    [SetByCode] public int Index;
    [SetByCode] public FieldVO mapFieldVO = new();

    /// <summary>Counts the animations, so that one that was replaced or cut short changes nothing any more.</summary>
    private int playing;

    public enum MonsterAnimation { Idle, Attack, WakeUp }

    public bool inAnimationPlay { get; private set; }

    public static List<RewardBaseVO> GetRewards(IEnumerable<QuestRewardNewVO>? rewards) =>
        [.. (rewards ?? []).Select(ToReward).OfType<RewardBaseVO>()];

    public void SetContent(FieldVO cell)
    {
        mapFieldVO = cell;
        SetIcon(cell);
    }

    public void SetIcon(FieldVO cell)
    {
        bool isAwake = cell is { IsMonster: true, InSleep: false };
        lab_sleep.Text = cell is { IsMonster: true, InSleep: true } ? Utils.IntToString(cell.sleep) : "";
        lab_atk.Text = isAwake ? Utils.IntToString(cell.ATK) : "";
        lab_hp.Text = cell.IsMonster ? Utils.IntToString(cell.HP) : "";
        signs.Active = cell.IsMonster;
        attackSign.Active = isAwake;
        sleepSign.Active = cell.IsMonster && !isAwake;

        bool isSeen = cell.IsMonster || cell.IsSnowField;
        spr_icon.SetActive(isSeen);
        shadow.Active = isSeen;
        // A monster that moves goes on moving, and shows itself as it is then.
        if (!(inAnimationPlay && cell.IsMonster))
            ShowStill();
    }

    public void PlayerMonsterAnimation(MonsterAnimation animation)
    {
        if (!mapFieldVO.IsMonster || SnowballFightUtils.GetAnimationState((int)animation) is not { frameCount: > 0 } frames)
            return;
        int number = ++playing;
        inAnimationPlay = true;
        spr_icon.Atlas = SnowballFightUtils.GetMonsterAnimationAtlas(mapFieldVO.icon);
        SetSize(MovingSize);
        UIAnimationHelper.PlayAnimation(spr_icon, new AnimationStatus
        {
            TotalFrame = frames.frameCount,
            SpriteNameGetter = frame => number == playing ? Utils.IntToString(frames.start + frame) : spr_icon.SpriteName,
            AnimationFinishedHandler = () =>
            {
                if (number == playing)
                    ShowStill();
            },
        });
    }

    public void PlayIdleAnimation()
    {
        if (!inAnimationPlay && mapFieldVO is { IsMonster: true, InSleep: false })
            PlayerMonsterAnimation(MonsterAnimation.Idle);
    }

    protected override void Enabled() =>
        CallLater(PlayIdleAnimation, ShortestFirstPause * (1 + Dice.Shared.NextSingle()), IdlePause);

    protected override void Disabled() => CancelCall(PlayIdleAnimation);

    private static RewardBaseVO? ToReward(QuestRewardNewVO reward) =>
        reward.extra ?? (reward.card is { } card ? new RewardBaseVO(GDS_TYPE.T_CARD, card.baseId, card.count) : null);

    private void ShowStill()
    {
        playing++;
        inAnimationPlay = false;
        spr_icon.Atlas = SnowballFightUtils.GetAtlas(StillAtlas);
        SetSize(StillSize);
        if (mapFieldVO.IsMonster)
            spr_icon.SpriteName = SnowballFightUtils.GetMonsterSpriteName(mapFieldVO.InSleep ? 0 : mapFieldVO.icon);
        else if (mapFieldVO.IsSnowField)
            spr_icon.SpriteName = SnowballFightUtils.GetSnowFieldTexture(mapFieldVO.HP);
    }

    private void SetSize(float size) => spr_icon.LocalScale = new Vector3(size, size, 1);
}
