namespace Game.Pvp.Leagues;

// The six parties of the wheel war. The deck editor has one of them in its slots at a time.
public partial class TournamentProxy
{
    private WheelWarArchivesVO m_archivesVO = new();

    /// <summary>Null until the parties were fetched.</summary>
    public WheelWarDeckEditVO? curWheelWarEdit { get; private set; }

    /// <summary>The same for those who run only while the editor is open.</summary>
    public WheelWarDeckEditVO WheelWar => curWheelWarEdit ?? throw new InvalidOperationException("The wheel war's parties were not fetched.");

    public void GetWheelWarParty(string arenaId) =>
        Ask<WheelWarPartyVO>("ArenaService.getRoundParty", new() { ["arenaId"] = arenaId }, TakeWheelWarParty);

    /// <summary>Loads the first attacking group into the workspace; the league's screen then opens the editor.</summary>
    public void TakeWheelWarParty(WheelWarPartyVO reply)
    {
        curWheelWarEdit = new WheelWarDeckEditVO();
        WheelWar.EditAtkParty(reply.atkParty, WheelWarPartyModifyVO.StoredAttack);
        WheelWar.EditDefParty(reply.defParty, WheelWarPartyModifyVO.StoredDefence);
        CommonProxyProvider.DeckProxy!.LoadOpenParty(reply.cards, WheelWar.curParty);
        SendNotification(ApplicationFacade.MODULE_NEW_DECK_MULTI_EDITOR);
    }

    public void SyncWheelWarSlots() => DeckProxy.cardSlots = [.. WheelWar.curParty];

    /// <summary>Writes the editor's slots back into their group.</summary>
    public void SaveWheelWarSlots()
    {
        for (int slot = 0; slot < WheelWar.curParty.Length; slot++)
            WheelWar.curParty[slot] = DeckProxy.cardSlots.ElementAtOrDefault(slot);
    }

    public void SwitchWheelWarGroup(int group)
    {
        SaveWheelWarSlots();
        WheelWar.curGroup = group;
        SyncWheelWarSlots();
    }

    /// <summary>Changes between attack and defence.</summary>
    public void SwitchWheelWarParty()
    {
        SaveWheelWarSlots();
        WheelWar.isAttack = !WheelWar.isAttack;
        WheelWar.curGroup = 0;
        SyncWheelWarSlots();
    }

    /// <summary>A card of this base id stands in another group of the side.</summary>
    public bool IsDuplicated(int baseId) =>
        WheelWar.curParties.Any(party => party != WheelWar.curParty && party.Any(card => card?.baseId == baseId));

    /// <summary>The cards that stand in no group of the side. Stored copies don't count.</summary>
    public List<DeckItemVO> GetCardInList()
    {
        HashSet<int?> placed =
            [.. WheelWar.curParties.SelectMany(party => party).Where(card => card is not MirrorDeckItemVO).Select(card => card?.gid)];
        return [.. DeckProxy.cardMap.Values.Where(card => !placed.Contains(card.gid))];
    }

    public void SaveWheelWarParty()
    {
        SaveWheelWarSlots();
        if (WheelWar.IsLeadersEmpty(out string? complaint))
        {
            ConfirmationExtension.TellText(complaint);
            return;
        }

        WheelWar.ParseResult();
        if (WheelWar.result.IsEqual(WheelWar.origin))
        {
            SendNotification(ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK);
            return;
        }

        Ask<BaseVO>(
            "ArenaService.editRoundParty",
            new() { ["arenaId"] = lastArenaId, ["party"] = Json.Write(WheelWar.result) },
            _ => SendNotification(ApplicationFacade.MENU_OPTION_DECK_EDITOR_BACK));
    }

    public void GetWheelWarArchives() =>
        Ask<WheelWarArchivesVO>("ArenaService.getRoundPartyArchives", [], TakeWheelWarArchives);

    public void TakeWheelWarArchives(WheelWarArchivesVO reply)
    {
        m_archivesVO = reply;
        SendNotification(ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE, reply);
    }

    /// <summary>Stores the side that is being edited in an archive.</summary>
    public void EditWheelWarArchive(int index)
    {
        SaveWheelWarSlots();
        WheelWar.ParseResult();
        var result = WheelWar.result;
        (int depend, int otherDepend) = WheelWar.isAttack ? (result.attackDepend, result.defenceDepend) : (result.defenceDepend, result.attackDepend);

        // Cards taken from an archive go by their slots in it, which the overwriting changes.
        if (otherDepend == index)
        {
            ConfirmationExtension.Tell("ga.wheelwar.error.archiveinuse");
            return;
        }

        var archive = new Dictionary<string, string?>
        {
            ["arenaId"] = lastArenaId,
            ["index"] = Utils.IntToString(index),
            ["party"] = Json.Write(WheelWar.isAttack ? result.attack : result.defence),
            ["depend"] = Utils.IntToString(depend),
        };
        Ask<WheelWarArchiveEditVO>("ArenaService.editRoundPartyArchive", archive, reply =>
        {
            m_archivesVO.Set(index, reply.archive);
            if (depend == index)
                LoadArchive(index, WheelWar.curGroup);
            SendNotification(ApplicationFacade.MODULE_WHEEL_WAR_ARCHIVE_SAVED);
        });
    }

    /// <summary>Puts an archive in the place of the side that is being edited.</summary>
    /// <param name="group">Is edited next.</param>
    public void LoadArchive(int index, int group = 0)
    {
        WheelWar.curGroup = group;
        if (WheelWar.isAttack)
            WheelWar.EditAtkParty(m_archivesVO.Get(index), index);
        else
            WheelWar.EditDefParty(m_archivesVO.Get(index), index);
        SyncWheelWarSlots();
    }
}
