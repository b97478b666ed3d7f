namespace Game.Pvp.Rivals;

/// <summary>A rival, what a victory is worth and what the battle costs. The look "rivalCells" fills its fields.</summary>
public class ArenaRivalListItem : Component
{
    protected const int NotFought = 0, Won = 1, Lost = 2;

    private const int Easy = 1, Normal = 2, Hard = 3;

    /// <summary>Where the battle icon stands beside a price.</summary>
    private const float IconBesidePrice = 60;

    public Card card = null!;
    public Label lb_name = null!;
    public Label lb_servername = null!;
    public Label lb_might = null!;
    public Label lb_diffictulty = null!;

    public ViewObject go_frame_easy = null!;
    public Sprite easyRibbon = null!;
    public ViewObject go_frame_normal = null!;
    public ViewObject go_frame_hard = null!;
    public ViewObject go_win = null!;
    public ViewObject go_winMask = null!;
    public ViewObject go_lost = null!;

    public ViewObject go_battle = null!;
    public PictureButton btn_battle = null!;
    public ViewObject iconBattle = null!;

    /// <summary>The ground of the price.</summary>
    public ViewObject? buttonBg;

    public ItemIcon costIcon = null!;
    public Label lb_cost = null!;

    [SetByCode] public ArenaRivalItemVO? data;

    protected bool isGlobal;

    /// <summary>The player wants this battle and can pay for it. The arguments carry the rival.</summary>
    public event EventHandler<SimpleEventArgs>? battleClickHandler;

    public bool hasEnoughCost => Cost.CanPay;

    private ArenaCost Cost => new(data?.costType ?? 0, data?.costValue ?? 0);

    /// <param name="isglobal">The list spans several realms.</param>
    public virtual void SetContent(ArenaRivalItemVO vo, bool isglobal)
    {
        (data, isGlobal) = (vo, isglobal);
        lb_name.Text = vo.name ?? "";
        lb_servername.Text = isGlobal ? RealmInfo.GetWorldName(vo.serverId) : "";
        lb_might.Text = "+" + Utils.IntToString(vo.winPoint);
        lb_diffictulty.Text = DataStr.getString("Arena.rival.difficulty." + Utils.IntToString(vo.difficulty));
        ShowCost();

        bool isBeaten = vo.status == Won;
        go_battle.Active = vo.status == NotFought;
        go_win.Active = go_winMask.Active = isBeaten;
        go_lost.Active = vo.status == Lost;
        go_frame_easy.Active = !isBeaten && vo.difficulty == Easy;
        go_frame_normal.Active = !isBeaten && vo.difficulty == Normal;
        go_frame_hard.Active = !isBeaten && vo.difficulty == Hard;
        card.IsGrayCard = isBeaten;
        card.setSmallCardId(Utils.NumberOf(vo.leader) ?? 0, isCardId: true, vo.isFoil);
        btn_battle.isEnabled = !vo.useUpBattleTimes;
    }

    public void SetBattleResult(bool bWin)
    {
        if (data == null)
            return;
        data.status = bWin ? Won : Lost;
        SetContent(data, isGlobal);
    }

    public virtual void OnClickBattle()
    {
        if (CheckBattleLegal())
            Battle();
    }

    /// <summary>Whether the player can pay. If not they are told, and <see cref="Battle"/> follows when they buy the missing tickets.</summary>
    public bool CheckBattleLegal()
    {
        if (hasEnoughCost)
            return true;
        Cost.ShowShortage(Battle);
        return false;
    }

    /// <summary>Starts the battle, however it was paid for. A mode with another way to its battles overrides this.</summary>
    public virtual void Battle() => battleClickHandler?.Invoke(this, new SimpleEventArgs(data));

    private void ShowCost()
    {
        var cost = Cost;
        cost.Show(costIcon, lb_cost);
        lb_cost.SetActive(!cost.IsFree);
        buttonBg?.Active = !cost.IsFree;
        iconBattle.LocalPosition = iconBattle.LocalPosition with { X = cost.IsFree ? 0 : IconBesidePrice };
    }
}
