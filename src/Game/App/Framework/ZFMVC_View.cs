namespace Game.App.Framework;

/// <summary>The framework's view in a form that can be dropped, so that a restart begins with an empty one.</summary>
public sealed class ZFMVC_View() : View
{
    public static ZFMVC_View Instance => (ZFMVC_View)(instance ??= new ZFMVC_View());

    public static void OnDestroy() => instance = null;
}
