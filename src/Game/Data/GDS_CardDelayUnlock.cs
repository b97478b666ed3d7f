namespace Game.Data;

public class GDS_CardDelayUnlock
{
}
