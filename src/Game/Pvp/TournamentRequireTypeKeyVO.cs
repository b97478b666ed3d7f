namespace Game.Pvp;

public class TournamentRequireTypeKeyVO
{
}
