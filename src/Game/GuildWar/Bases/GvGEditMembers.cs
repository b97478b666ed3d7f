namespace Game.GuildWar.Bases;

/// <summary>The leader's table of all members, for filling one kind of post of one building.</summary>
public sealed class GvGEditMembers : DropDownItem
{
    public Label lblBuild = null!;
    public Label lblSlotType = null!;
    public Label lblStatus = null!;
    public ScrollPanel draggablePanel = null!;
    public Table table = null!;
    public GvGEditMembersItem itemPrefab = null!;

    private readonly List<GvGEditMembersItem> items = [];

    private GvGEditMembersVO? members;

    public static bool IsInSlot(GvGEditMemberItemVO member, int index, int slotType) => member.index == index && member.slotType == slotType;

    /// <summary>The leader, those at the edited posts, the rest of that building, then all others.</summary>
    public static List<GvGEditMemberItemVO> CustomSort(IEnumerable<GvGEditMemberItemVO> members, int index, int slotType) =>
        [.. members.OrderBy(member =>
            member.identity == GuildMemberType.LEADER ? 0 : IsInSlot(member, index, slotType) ? 1 : member.index == index ? 2 : 3)];

    public override string GetName() => ApplicationFacade.MODULE_GVG_EDITMEMBERS;

    public override void SetContent(object? content)
    {
        if (content is not GvGEditMembersVO reply)
            return;
        members = reply;
        var edited = reply.buildStatus;
        lblBuild.Text = DataStr.getString("gvg.editMembers.text.targetBuilding", BuildingTexts.NameOf(edited.type));
        lblSlotType.Text = DataStr.getString(edited.slotType == 0 ? "gvg.buildingInfo.title.offensive" : "gvg.buildingInfo.title.deffensive");
        lblStatus.Text = edited.slotMax == -1
            ? DataStr.getString("gvg.editMembers.text.statusInFort", edited.slot)
            : DataStr.getString("gvg.editMembers.text.status", edited.slot, edited.slotMax);

        reply.guildMembers = CustomSort(reply.guildMembers ?? [], edited.index, edited.slotType);
        while (items.Count < reply.guildMembers.Count)
            items.Add(itemPrefab.Copy(table.Object));
        foreach ((int order, var row) in items.Index())
        {
            var member = reply.guildMembers.ElementAtOrDefault(order);
            row.SetActive(member != null);
            row.callback = Move;
            if (member != null)
                row.SetContent(member, order, IsInSlot(member, edited.index, edited.slotType), canRemove: edited.slotMax != -1);
        }

        table.Reposition();
        draggablePanel.ResetPosition();
    }

    public void LoadAgain()
    {
        if (members?.buildStatus is { } edited)
            GvGProxy.Instance?.GvGGetGuildMembers(edited.index, edited.slotType);
    }

    private void Move(GvGEditMemberItemVO member)
    {
        var edited = members!.buildStatus;
        GvGProxy.Instance?.AdjustBuildingPlayers(
            edited.index, member.uid, edited.slotType == 0, isAdd: !IsInSlot(member, edited.index, edited.slotType));
    }
}
