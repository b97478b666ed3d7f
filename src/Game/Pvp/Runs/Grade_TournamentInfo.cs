namespace Game.Pvp.Runs;

public sealed class Grade_TournamentInfo : RunInfo
{
    public void SetContent(GradeArenaVO.BattleFieldVO? field) => Show(field, field?.win switch
    {
        >= 20 => 5,
        >= 15 => 3,
        >= 10 => 2,
        _ => 1,
    });
}
