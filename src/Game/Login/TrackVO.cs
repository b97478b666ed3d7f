namespace Game.Login;

public class TrackVO
{
}
