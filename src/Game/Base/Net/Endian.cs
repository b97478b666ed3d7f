namespace Game.Base.Net;

public enum Endian
{
    BIG_ENDIAN = 0,
    LITTLE_ENDIAN = 1,
}
