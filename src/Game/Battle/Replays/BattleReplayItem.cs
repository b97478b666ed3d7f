namespace Game.Battle.Replays;

/// <summary>A slot of the list of replays. Without the parts for the name it is the summary of any party.</summary>
public sealed class BattleReplayItem : Component
{
    private static readonly Color NameColor = new(1, 0.8196f, 0.5647f);

    public Label lb_rank = null!;
    public Label lb_bp = null!;
    public Label lb_atk = null!;
    public Label lb_hp = null!;
    public Card cardTemplate = null!;
    public ViewObject go_learderRoot = null!;
    public TextField? nameInput;
    public PictureButton? btn_edit;
    public Sprite? sp_result;

    /// <summary>Marks the selected row.</summary>
    public Sprite? sp_array;

    private Card? card;
    private string originName = "";

    public BattleReplayItemVO data { get; private set; } = new();

    /// <summary>The name that the player has typed; null while it is the old one.</summary>
    public string? Rename => data.IsFilled && nameInput != null && nameInput.Text != originName ? nameInput.Text : null;

    public void SetContent(BattleReplayItemVO replay)
    {
        data = replay;
        if (nameInput != null)
        {
            originName = string.IsNullOrEmpty(replay.name) ? DataStr.getString("Common.Button.Playback", replay.index + 1) : replay.name;
            nameInput.Text = originName;
            nameInput.IsReadOnly = !replay.IsFilled;
            nameInput.Label.Color = NameColor;
        }

        Utils.SetLabel(lb_bp, replay.totalCost);
        lb_atk.Text = Utils.IntToString(replay.totalATK);
        lb_hp.Text = Utils.IntToString(replay.totalHP);
        lb_rank.Text = DeckRankUtil.GetDeckRank(replay.deckRank);
        btn_edit?.isEnabled = replay.IsFilled;
        sp_result?.SetActive(replay.IsFilled);
        sp_result?.SpriteName = replay.isWin ? "arena_icon_victory" : "arena_icon_defeated";
        UpdateOTA();
    }

    public void UpdateOTA()
    {
        card?.SetActive(data.heroImg != 0);
        if (data.heroImg == 0)
            return;

        card ??= cardTemplate.Copy(go_learderRoot, new Vector3(0, 0, -1));
        card.setSmallCardId(data.heroImg, isCardId: false, data.isFoil);
    }

    // The name lies over the row, and takes its taps.
    protected override void Created() => nameInput?.SelectionChanged += isSelected =>
    {
        if (isSelected)
            OnTap();
    };

    private void OnTap()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        ApplicationFacade.Instance.SendNotification(ApplicationFacade.MODULE_BATTLE_REPLAY_SELECT, this);
    }

    private void OnEdit() => nameInput?.Select();
}
