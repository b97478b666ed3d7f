namespace Game.Pvp;

public class TournamentRequireTypeKeyItem
{
}
