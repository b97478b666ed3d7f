namespace Game.Login.Realms;

/// <summary>The moves to other realms on offer. Answers "MigrationService.getInfo".</summary>
public class MigrationVO : BaseVO
{
    public List<MigrationItemVO>? targets;

    /// <summary>The cards that may be kept in a move of the kind <see cref="MigrationItemVO.TYPE_S"/>.</summary>
    public List<DeckItemVO>? cards;
}
