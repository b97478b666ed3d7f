namespace Game.Events;

public class FestivalInfo
{
}
