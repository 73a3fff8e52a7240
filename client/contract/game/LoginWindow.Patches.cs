namespace Tessaroon.Client;

public sealed partial class LoginWindow
{
    public static void ReloadConfigAndCode()
    {
        ReadHotFix();
        ConfFact.ReloadConfig();
    }

    public static void ReloadSpecailExcelData() => TableFiles.ReloadEarly();

    /// <summary>The second share of the bar, for whoever loads a tutorial's battle ahead.</summary>
    public void handleOnLoadAssetProgressChange(float progress, int failures) =>
        Slider_Loading.Value = beforAssetWeight + guideBattleAssetWeight * progress;
}
