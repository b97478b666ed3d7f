using System.Collections;

namespace Game.App.Boot;

/// <summary>A view that prepares itself over several frames.</summary>
public interface IViewInitCoroutine
{
    IEnumerator ViewInit();
}
