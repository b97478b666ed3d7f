using System.Collections;
using System.Text;

namespace Game.Platform.Push;

/// <summary>Gives the push client its frames, and carries its requests.</summary>
public sealed class PushBehaviour : ZBaseBehaviour
{
    private ZPush? zPush => _mgr as ZPush;

    public void commitRequest(string endPoint, string json) => StartRoutine(Send(endPoint, json));

    protected override void Enabled() => World.Paused += OnPaused;

    protected override void Disabled() => World.Paused -= OnPaused;

    protected override void Frame() => zPush?.doUpdate();

    private static IEnumerator Send(string endPoint, string json)
    {
        using var request = Web.Post(endPoint, Encoding.UTF8.GetBytes(json), "application/json-rpc");
        yield return request;
        if (request.Error != null)
            Log.Warning("A ping didn't reach the push server: " + request.Error);
    }

    private void OnPaused(bool paused) => zPush?.doApplicationPause(paused);
}
