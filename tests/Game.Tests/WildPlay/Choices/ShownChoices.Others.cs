namespace Game.Tests.WildPlay.Choices;

// People, stacks, classes, places and times.
internal static partial class ShownChoices
{
    private static readonly string[] Forests = ["forestOne", "forestTwo", "forestThree", "forestFour"];

    private static List<GvGDonateItem> Donated => Screen<GvGDonateView>().itemTable.Object.GetAll<GvGDonateItem>();

    private static string Favourite(PlayerBattleBetView bet) => Write((bet.left.tick.Active ? bet.left : bet.right).knight.playerInfo!.uid);

    private static string MatchOnShow(PlayerBattleBetView bet)
    {
        (int? left, int? right) = (bet.left.knight.playerInfo?.uid, bet.right.knight.playerInfo?.uid);
        return Write(Screen<PlayerBattleView>().pages.Records.OfType<PlayerBattleSingleMatchInfoVo>()
            .Single(match => match.challenger?.uid == left && match.beChallenger?.uid == right).matchId);
    }

    private static string UpgradeOnShow(string sent)
    {
        string name = GDSProxy.Instance.GetGvGBuildingUpgrade(Numbers(sent)[0])?.nameKey ?? "";
        return Fits(Screen<GvGDonateView>().lb_name.Text == DataStr.getString(name), sent);
    }

    /// <summary>One stack of the vault is sent as "2_90:1:5", with its count last. Nothing is picked for a whole page.</summary>
    private static string StackBesidePages(string sent, NumberAdjustmentController picker)
    {
        if (Numbers(sent) is not [_, var id, _, var count])
            return sent;
        var stack = Screen<InventoryGlobalView>().ItemPreviewObj.Data;
        return Fits((stack?.card?.id ?? stack?.Thing?.subtype) == id && Count(picker) == Write(count), sent);
    }

    /// <summary>The list of what is sold together shows how many there are of each card.</summary>
    private static string StacksIn(TotalListView review, string sent)
    {
        int[] counts = [.. Numbers(sent).Chunk(4).Select(stack => stack[^1])];
        int[] shown =
            [.. review.itemContainer.Object.GetAll<CommonReward>().Select(cell => Numbers(cell.number!.Text) is [var count, ..] ? count : 1)];
        return Fits(counts.Order().SequenceEqual(shown.Order()), sent);
    }

    private static string KeptOf(MiniGameTenDraw draw)
    {
        var rewards = draw.arr_items;
        return $"[{string.Join(',', Enumerable.Range(0, rewards.Count).Where(i => rewards[i] is { Data: not null, Marked: false }))}]";
    }

    /// <summary>The rows of the inbox that are ticked, or the letter that is open. The button in a row is about that row alone.</summary>
    private static string Ticked<T>(
        string sent, Func<T, ItemChecker> box, Func<T, int> number, Func<MailItemVO, int> numberOfOpen) where T : Component
    {
        if (World.Root.GetAll<ReadMailView>() is [{ comp_header.data: { } open }, ..])
            return Write(numberOfOpen(open));
        int[] ticked = [.. Screen<InboxPanelView>().mRoot.GetAll<T>(hiddenToo: true).Where(row => box(row).IsChecked).Select(number).Distinct()];
        return ticked.Length == 0 ? sent : SameAs(ticked, sent);
    }

    private static string MarkedReplay() =>
        Write(Screen<BattleReplayView>().itemRoot.GetAll<BattleReplayItem>(hiddenToo: true).Single(row => row.sp_array!.Object.Active).data.index);

    private static string ClassNamed(string name) => Write(Enumerable.Range(1, 4).Single(id => ClassesMediator.GetClassName(id) == name));

    private static string ClassInTheLight(SwitchClassView choice) =>
        Write(choice.objClasses.FindIndex(playerClass => playerClass.Position == choice.selectHighlight.Position) + 1);

    private static string PointsIn(int row)
    {
        var shown = Screen<PointDispatchView>().PointDispatchRows.GetAll<PointDispatchRowPush>(hiddenToo: true)[row];
        return Write(Numbers(shown.AdjustedPointsLabel.Text)[0] - Numbers(shown.InitialPointsLabel.Text)[0]);
    }

    private static string ForestNamed(string name) =>
        Forests[Enumerable.Range(0, Forests.Length).First(i => DataStr.getString("enchanted_forest.title.0" + Write(i + 1)) == name)];

    private static string PostsOnShow(string sent)
    {
        string title = "gvg.buildingInfo.title." + (sent == "0" ? "offensive" : "deffensive");
        return Fits(Screen<GvGEditMembers>().lblSlotType.Text == DataStr.getString(title), sent);
    }

    /// <summary>The view's answer names the time that it sends.</summary>
    private static string TickedTime(string sent)
    {
        var times = Screen<GuildBattleEntryView>();
        var ticked = times.mCheckboxList.Single(box => box.IsChecked).Object.GetAll<Label>(hiddenToo: true)[0];
        return Fits(times.GetEnrollResultContent().Contains(ticked.Text, StringComparison.Ordinal), sent);
    }

    /// <summary>Of the three weapons, those that are bought and those that the player has the cards for are sent apart.</summary>
    private static string Weapons(string sent)
    {
        var fight = Screen<SnowballFightModule>();
        var pictures = fight.Object.GetAll<SnowballSkillView>(hiddenToo: true)
            .ToLookup(view => view.SkillVo.id, view => SnowballFightUtils.GetWeaponSpriteName(view.SkillVo.type));
        return Fits(Numbers(sent).Zip(fight.spr_skills).All(slot => IsDrawn(slot.First, slot.Second)), sent);

        bool IsDrawn(int weapon, Sprite place) => weapon == SnowballFightUtils.NoWeapons || pictures[weapon].Contains(place.SpriteName);
    }
}
