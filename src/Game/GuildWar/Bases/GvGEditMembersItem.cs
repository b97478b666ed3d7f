namespace Game.GuildWar.Bases;

/// <summary>A member and their post, with the button that moves them in or out.</summary>
public sealed class GvGEditMembersItem : Component
{
    public ViewObject highlight = null!;
    public Label lblOrder = null!;
    public Label lblName = null!;
    public OTA_Texture otaClass = null!;
    public Label lblDeck = null!;
    public Sprite sprSlot = null!;
    public Label lblCity = null!;
    public ViewObject btnAction = null!;
    public Label lblAction = null!;

    [SetByCode] public Action<GvGEditMemberItemVO>? callback;

    public GvGEditMemberItemVO item { get; private set; } = new();

    public void SetContent(GvGEditMemberItemVO member, int order, bool inSlot, bool canRemove)
    {
        item = member;
        highlight.Active = inSlot;
        lblOrder.Text = Utils.IntToString(order);
        lblName.Text = member.name ?? "";
        BuildingTexts.ShowClass(otaClass, member.classId);
        lblDeck.Text = DeckRankUtil.GetDeckRank(member.rank);
        sprSlot.SpriteName = member.slotType == 0 ? "card_border_icon_atk" : "castle_clan_0_s";
        lblCity.Text = BuildingTexts.NameOf(member.type);
        lblAction.Text = DataStr.getString(inSlot ? "gvg.editMembers.btn.moveOut" : "gvg.editMembers.btn.moveIn");
        btnAction.Active = !inSlot || canRemove;
    }

    private void OnActionClick() => callback?.Invoke(item);
}
