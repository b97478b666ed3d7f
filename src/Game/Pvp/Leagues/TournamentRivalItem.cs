namespace Game.Pvp.Leagues;

public sealed class TournamentRivalItem : ArenaRivalListItem
{
    private const float IconBesideText = 66;

    public ViewObject nodeDeckRank = null!;
    public Label lbDeckRank = null!;
    public ViewObject nodeDeckRanks = null!;
    public Label[] lbDeckRanks = [];
    public ViewObject nodeChallenge = null!;
    public ViewObject go_rank = null!;

    public override void SetContent(ArenaRivalItemVO vo, bool isglobal)
    {
        base.SetContent(vo, isglobal);
        lb_might.Text = Utils.IntToString(vo.rank);
        lb_might.SetActive(vo.rank >= 0);
        go_rank.Active = vo.rank >= 0;
        nodeChallenge.Active = new ArenaCost(vo.costType, vo.costValue).IsFree;
        iconBattle.LocalPosition = iconBattle.LocalPosition with { X = IconBesideText };
        go_battle.Active = go_frame_easy.Active = true;
        go_win.Active = go_lost.Active = go_winMask.Active = go_frame_normal.Active = go_frame_hard.Active = false;
        easyRibbon.SpriteName = DifficultyRibbon.Of(vo.difficulty);
        SetCanBattle(true);

        bool hasGroups = vo.defDeckRanks is { Count: > 0 };
        nodeDeckRanks.Active = hasGroups;
        nodeDeckRank.Active = !hasGroups;
        lbDeckRank.Text = DeckRankUtil.GetDeckRank(vo.deckRank);
        ShowRanks(lbDeckRanks, vo.defDeckRanks);
    }

    public static void ShowRanks(Label[] labels, List<string>? ranks)
    {
        foreach ((int group, var label) in labels.Index())
            label.Text = ranks?.ElementAtOrDefault(group) ?? "";
    }

    public void SetCanBattle(bool canBattle) => btn_battle.isEnabled = canBattle && data?.status == NotFought;

    public override void OnClickBattle()
    {
        SoundHelper.PlaySFX(SoundName.TAP_BUTTON);
        base.OnClickBattle();
    }

    public override void Battle() => ApplicationFacade.Instance.SendNotification(ApplicationFacade.TOURNAMENT_VS_PLAYER, data);

    /// <summary>The word lies over the button, so it has to pale with it.</summary>
    protected override void Created() => btn_battle.Caption = nodeChallenge.GetInChildren<Label>(hiddenToo: true);
}
