/*
 * Binds the three buttons of a panel when it is constructed, then shows or hides that panel. One
 * button opens the survey link with the player's id filled in, while the corner counts its
 * presses. That count is shared: a press on the ground, Show and Close all set it back to zero.
 */
using System.Globalization;

namespace Tessaroon.Client;

/// <summary>A panel that leads to a survey. In a development build, five presses on its corner open the debug console.</summary>
public sealed class Window_Questionnaire
{
    public const string Template = "Window_Gm/Window_Questionnaire";

    private const int PressesForConsole = 5;

    [Child("bg")] private readonly GameButton ground = null!;
    [Child("bg/Button")] private readonly GameButton survey = null!;
    [Child("bg/Button_GM")] private readonly GameButton corner = null!;

    private readonly SceneObject panel;
    private int clickVersionTimes;

    /// <param name="panel">A copy of <see cref="Template"/>.</param>
    public Window_Questionnaire(SceneObject panel)
    {
        this.panel = panel;
        // Bind fills the Child fields, so it has to run before handlers are attached to them.
        panel.Bind(this);
        ground.Clicked += () => clickVersionTimes = 0;
        survey.Clicked += OnQuestion;
        corner.Clicked += ONGM;
    }

    public void Show() => SetShown(true);

    public void Close() => SetShown(false);

    private static void OnQuestion() => Device.OpenLink(string.Format(
        CultureInfo.InvariantCulture, GameConstants.ZOMBIE_TEST_QUEST_URL.Value, Uri.EscapeDataString(PlayerModel.Instance.Uid ?? "")));

    private void SetShown(bool isShown)
    {
        clickVersionTimes = 0;
        panel.Active = isShown;
    }

    private void ONGM()
    {
        // The count runs 1, 2, 3, 4, 0, so only the fifth press gets past the next check.
        clickVersionTimes = (clickVersionTimes + 1) % PressesForConsole;
        if (clickVersionTimes != 0 || !DebugTools.AreInstalled) return;

        Settings.Set(GuideManager.EndedByTesterKey, 0);
        Window_GmScript.Open();
    }
}
