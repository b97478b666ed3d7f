namespace Game.App;

/// <summary>The envelope that every answer of the game server comes in, and the base of all reply records.</summary>
public class BaseVO
{
    private const int MaintenanceCode = 2002;

    /// <summary>The server's clock at the reply, in seconds since 1970.</summary>
    public long time;

    /// <summary>The real seconds since start at which the reply was decoded.</summary>
    [NotOnWire] public float ResponseTime;

    /// <summary>The server action that this answers.</summary>
    public string? action;

    public PlayerInfo? playerInfo;
    public ChatInfoVO? chatInfo;
    public bool success;

    /// <summary>Set when an open screen has asked for this by itself.</summary>
    [NotOnWire] public Reload? reload;

    /// <summary>When not 0, the number from which the next requests count on.</summary>
    public double requsettime;

    public int code;

    /// <summary>What the placeholders of the error text stand for.</summary>
    public List<object?>? exParams;

    public string? message;
    public List<ServerTipMsg>? tip;
    public TrackVO? track;
    public ExtraVO? extra;

    /// <summary>The art that must be there before the reply is shown.</summary>
    public OTAPreLoadVO? images;

    public List<ItemVO>? items_new;
    public List<ItemVO>? items_changed;
    public ELogicCode logicCode;
    public List<GoogleEventVO>? googleEvents;
    public string? fbEventName;
    public int fbEventValue;

    /// <summary>Set when the player must first pass a check.</summary>
    public VerifyVO? limitOpInfo;

    public List<WarningVO>? warnings;

    public bool isMaintainance => code == MaintenanceCode;

    public bool isOfReload => reload != null;

    /// <summary>The age of the reply in seconds.</summary>
    public float GetTimeSpan() => Clock.RealTime - ResponseTime;

    /// <summary>Rebuilds derived data once the record has been read.</summary>
    public virtual void mergeSelfData()
    {
    }
}
