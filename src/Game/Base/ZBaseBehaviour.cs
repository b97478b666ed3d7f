using System.Globalization;

namespace Game.Base;

/// <summary>The scene object's ear for the platform's messages, "type:content" each. It outlives scenes.</summary>
public class ZBaseBehaviour : Component
{
    [SetByCode, NotCopied] public ZBaseMgr? _mgr;

    protected override void Created() => Scenes.Keep(Object);

    public void nativeCallBack(string content)
    {
        // What it says may be an identifier or a token, so it isn't logged.
        Log.Info("A native message");
        if (_mgr == null)
            return;
        try
        {
            int end = content.IndexOf(':');
            if (end < 1)
                _mgr.nativeCallBack(content);
            else
                _mgr.nativeCallBack(int.Parse(content[..end], CultureInfo.InvariantCulture), content[(end + 1)..]);
        }
        catch (Exception e)
        {
            Log.Error("javaCallBack:" + e.StackTrace);
        }
    }

    public void javaCallBack(string content) => nativeCallBack(content);
}
