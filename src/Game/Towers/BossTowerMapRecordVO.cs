namespace Game.Towers;

public class BossTowerMapRecordVO
{
}
