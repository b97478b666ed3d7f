namespace Game.Home;

public class FTEContextView
{
}
