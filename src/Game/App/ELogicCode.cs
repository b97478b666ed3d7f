namespace Game.App;

/// <summary>A second result code, for the rules of a feature.</summary>
public enum ELogicCode
{
    DEFAULT = 0,
    CITY_EVENT_END_ERROR = 100001,
    CITY_EVENT_HIDE_ERROR = 100002,
}
