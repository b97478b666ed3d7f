namespace Game.GuildWar.Bases;

/// <summary>One post of a building: who holds it, or the offer to take it.</summary>
public sealed class GvGPlayerSlot : Component
{
    /// <summary>All that shows a player.</summary>
    public ViewObject state1 = null!;

    public Label lblName = null!;
    public Card texIcon = null!;
    public OTA_Texture texClass = null!;
    public Label lblRank = null!;
    public Slider sliProgress = null!;
    public Label lblProgress = null!;

    // Only those of the player's guild can be taken out or joined, and only enemies can be fought.
    public ViewObject? btnRemove;
    public ViewObject? plusIcon;
    public ViewObject? btnFight;

    private Action<int>? clickIconHandler;
    private Action<int>? clickRemoveHandler;
    private Action? clickAddMyselfHandler;

    /// <summary>Null for a free post.</summary>
    public GvGPlayerInfoVO? player { get; private set; }

    /// <param name="remove">Null where the player can't be taken out.</param>
    public void SetContent(GvGPlayerInfoVO holder, Action<int> clicked, Action<int>? remove)
    {
        (player, clickIconHandler, clickRemoveHandler) = (holder, clicked, remove);
        state1.Active = true;
        plusIcon?.Active = false;
        lblName.Text = holder.name ?? "";
        texIcon.IsGrayCard = holder.lifePoint < 1;
        texIcon.setSmallCardId(holder.leader, isCardId: true, holder.isFoil);
        BuildingTexts.ShowClass(texClass, holder.classId);
        lblRank.Text = DeckRankUtil.GetDeckRank(holder.rank);
        btnRemove?.Active = remove != null;
        btnFight?.Active = holder.lifePoint > 0;
        sliProgress.Value = holder.maxLifePoint == 0 ? 0 : (float)holder.lifePoint / holder.maxLifePoint;
        lblProgress.Text = $"{Utils.IntToString(holder.lifePoint)}/{Utils.IntToString(holder.maxLifePoint)}";
    }

    public void Offer(Action addMyself)
    {
        (player, clickAddMyselfHandler) = (null, addMyself);
        state1.Active = false;
        plusIcon?.Active = true;
    }

    private void OnIconClick() => clickIconHandler?.Invoke(player!.uid);

    private void OnRemoveClick() => clickRemoveHandler?.Invoke(player!.uid);

    private void OnAddClick() => clickAddMyselfHandler?.Invoke();
}
