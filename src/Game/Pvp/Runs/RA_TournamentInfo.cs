namespace Game.Pvp.Runs;

public sealed class RA_TournamentInfo : RunInfo
{
    public void SetContent(EntranceStatusVO.BattleFieldVO? field) => Show(field, field?.rewardLevel ?? 0);
}
