/*
 * Lists the languages as toggles and shows a letter in the chosen one. Choosing a toggle changes
 * the player's language setting, and the notice of that change makes ShowGift write its text
 * again. A Restorer on the scene's root holds the language found at the start and sets it when
 * destroyed.
 */
namespace Tessaroon.Client;

/// <summary>A window whose texts are all keys, and a choice for each of the twelve languages.</summary>
public sealed class GalleryLanguages
{
    [Child("Window/Languages/Choice")] private readonly SceneObject blankChoice = null!;
    [Child("Window/Letter/Gift")] private readonly Text gift = null!;

    private GalleryLanguages(SceneContext scene)
    {
        scene.Boot();
        scene.Show("Gallery/Languages").Bind(this);
        foreach (var language in ConfGameLanguage.array) AddChoice(language);
        // The gift text is filled in by code with a number, so it must be fetched anew after each
        // change.
        NotificationManager.Instance.Add(ApplicationCMD.SETTING_LANGUAGE_CHANGE, ShowGift, scene);
        ShowGift();
        scene.Root.Add(new Restorer(LanguageManager.Instance.languageSn));
    }

    [Scene("gallery/languages", Icon = "icons/Chat", Rank = 12)]
    public static void Show(SceneContext scene) => _ = new GalleryLanguages(scene);

    private void ShowGift() => gift.Value = LanguageManager.Instance.GetLanguageText("gallery_language_gift", 120);

    private void AddChoice(ConfGameLanguage language)
    {
        var choice = blankChoice.Copy(blankChoice.Transform.Parent);
        choice.Name = language.sn;
        choice.Find<Text>("Face/Text")!.Value = LanguageManager.Instance.GetLanguageText(language.language);
        var toggle = choice.Get<Toggle>()!;
        // Set before the handler is attached, so that marking the current language does not choose
        // it again.
        toggle.IsOn = language.sn == PlayerModel.Instance.LanguageSetting;
        choice.Active = true;
        toggle.Chosen += () => PlayerModel.Instance.SetLanguageSetting(language.serverId);
    }

    /// <summary>Trying a language here must not change that of the player's game.</summary>
    private sealed class Restorer(string language) : Component
    {
        protected override void OnDestroy() => PlayerModel.Instance.SetLanguageSetting(language);
    }
}
