namespace Game.Battle.Replays;

/// <summary>The battles that the player keeps on the server.</summary>
[StartupModel(65)]
public sealed class BattleReplayProxy() : Proxy(NAME)
{
    public const string NAME = "BattleReplayProxy";

    /// <summary>A battle whose reply has this action is a replay: it can't be saved and has no result.</summary>
    public const string LoadAction = "ReplayService.load";

    private GetBattleReplayListVO? m_vo;

    public void GetAll(BattleReplayEditMode editMode) =>
        Ask<GetBattleReplayListVO>("ReplayService.getReplays", [], list =>
        {
            m_vo = list;
            list.editMode = editMode;
            SendNotification(ApplicationFacade.MODULE_BATTLE_REPLAY_PUSH, list);
        });

    public void Replay(int index) => Ask<BattleReplayVO>(LoadAction, At(index), Play);

    /// <summary>The server stores the battle that the player has fought last.</summary>
    public void Save(int index)
    {
        var battle = new Dictionary<string, string?>(At(index)) { ["bg"] = MainContainer.lastBGPath ?? "", ["music"] = SoundHelper.BGEventRecord };
        Ask<SaveBattleReplayVO>("ReplayService.save", battle, reply =>
        {
            if (reply.replay != null)
                m_vo?.Replace(reply.replay);
            SendNotification(ApplicationFacade.MODULE_BATTLE_REPLAY_SAVE, reply.replay);
        });
    }

    public void Remove(int index) => Ask<BaseVO>("ReplayService.delete", At(index), _ =>
    {
        m_vo?.Remove(index);
        SendNotification(ApplicationFacade.MODULE_BATTLE_REPLAY_REMOVE, index);
    });

    /// <summary>Sends new names by their slots.</summary>
    public void Rename(Dictionary<int, string> names, Action renamed)
    {
        string written = Json.Write(names.ToDictionary(static name => Utils.IntToString(name.Key), static name => name.Value));
        Ask<BaseVO>("ReplayService.rename", new() { ["rename"] = written }, _ => renamed());
    }

    public void CloseList() => ProxyManager.GetProxy<ModuleStackProxy>()?.Close(ApplicationFacade.MODULE_BATTLE_REPLAY);

    private static Dictionary<string, string?> At(int index) => new() { ["index"] = Utils.IntToString(index) };

    private void Play(BattleReplayVO stored)
    {
        BaseVO reply = stored.battle?.boss != null
            ? new PVEInfoVO { battle = stored.battle }
            : new PVPInfoVO { battle = stored.battle, battles = stored.battles };
        reply.success = stored.success;
        reply.action = stored.action;
        reply.playerInfo = stored.playerInfo;
        SendNotification(reply is PVEInfoVO ? ApplicationFacade.GET_BATTLE_INFO_OK : ApplicationFacade.GET_PVP_BATTLE_INFO_OK, reply);

        MainContainer.RestoreBackground(stored.bg);
        if (!string.IsNullOrEmpty(stored.music))
            SoundHelper.PlayBG(stored.music);
    }
}
