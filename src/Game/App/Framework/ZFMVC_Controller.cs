namespace Game.App.Framework;

/// <summary>The framework's controller in a form that can be dropped, so that a restart begins with an empty one.</summary>
public sealed class ZFMVC_Controller() : Controller(ZFMVC_View.Instance)
{
    public static ZFMVC_Controller Instance => (ZFMVC_Controller)(instance ??= new ZFMVC_Controller());

    public static void OnDestroy() => instance = null;
}
