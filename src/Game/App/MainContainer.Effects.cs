using System.Collections;

namespace Game.App;

// Fades to black, shakes and the map's loading animation.
public partial class MainContainer
{
    /// <summary>A routine: fades to black within some seconds.</summary>
    public IEnumerator ScreenFadeIn(float time) => throw new NotImplementedException();

    /// <summary>A routine: fades back from black.</summary>
    public IEnumerator ScreenFadeOut(float time) => throw new NotImplementedException();

    /// <summary>A routine: fades to black and back.</summary>
    public IEnumerator FadeInAndOut(float durTime) => throw new NotImplementedException();

    public void AutoFadeOut() => StartRoutine(ScreenFadeOut(0.1f));

    /// <summary>Ends any fade and frees touch.</summary>
    public void DestroyCameraFade() => throw new NotImplementedException();

    public void Shake(float _time = 1f) => throw new NotImplementedException();

    /// <summary>Blocks touch and plays the map's loading animation; after five seconds it ends by itself.</summary>
    public void MapFocusIn() => throw new NotImplementedException();

    public void MapFocusOut() => throw new NotImplementedException();

    /// <summary>Opens the daily quests after a short pause without touch.</summary>
    public void ShowDailyQuest(DailyQuestVO vo) => throw new NotImplementedException();
}
