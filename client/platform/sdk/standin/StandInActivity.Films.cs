namespace Tessaroon.Client;

// The advert network, which has one film. It has to be loaded again for each showing.
internal sealed partial class StandInActivity
{
    private readonly HashSet<string> loadedFilms = [];
    private bool hasStartedFilms;

    /// <summary>Null for a call that is not about adverts.</summary>
    private string? CallFilms(string method, object?[] arguments)
    {
        switch (method, arguments)
        {
            case ("SDKRewardVideoInit", []):
                AnswerAds(nameof(AdManager.OnMopubInitSdkSuccess), hasStartedFilms ? "2" : "1");
                hasStartedFilms = true;
                return "";
            case ("loadAd", [string unit, int]):
                loadedFilms.Add(unit);
                AnswerAds(nameof(AdManager.onAdLoaded), unit);
                return "";
            case ("isAdValid", [string unit]):
                return loadedFilms.Contains(unit) ? bool.TrueString : bool.FalseString;
            case ("ShowAd", [string unit, string]):
                loadedFilms.Remove(unit);
                TestFilmPage.Show(isWatched =>
                {
                    if (isWatched) AnswerAds(nameof(AdManager.onRewardedVideoCompleted), unit);
                    AnswerAds(nameof(AdManager.onRewardedVideoClosed), unit);
                });
                return "";
            default:
                return null;
        }
    }

    private void AnswerAds(string method, string argument) =>
        MainThread.Post(this, () => AdManager.Inst.SceneObject.Call(method, argument));
}
