namespace Game.MiniGames;

public class MiniGameInfo
{
}
