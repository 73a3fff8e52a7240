/*
 * Stores a player's client settings, returns them in DHuman, and changes them on request. A
 * request may carry just some settings: those without their Specified flag keep their stored
 * value. The language has a second home in Locale, so both paths hand it on there as well.
 */
namespace Tessaroon.Server;

/// <summary>Keeps music, sound, notifications, language and easy colours from one login to the next.</summary>
internal sealed class PreferenceFeature : IFeature
{
    public void Register(Registry on)
    {
        on.Human(Describe);
        on.Request<CSSetConfig>(Keep);
    }

    private static void Describe(Player player, DHuman human)
    {
        var chosen = player.Get<Preferences>();
        human.settings = new() { music = chosen.Music, sound = chosen.Sound, push = chosen.Push, colormode = chosen.EasyColours };
        // Without a chosen language, lang stays unset and Locale keeps what it has.
        if (chosen.Language is not { } language) return;

        human.settings.lang = language;
        player.Get<Locale>().Choose(language);
    }

    private static void Keep(Player player, CSSetConfig request)
    {
        var chosen = player.Get<Preferences>();
        if (request.musicSpecified) chosen.Music = request.music;
        if (request.audioSpecified) chosen.Sound = request.audio;
        if (request.pushSpecified) chosen.Push = request.push;
        if (request.colorblindSpecified) chosen.EasyColours = request.colorblind;
        if (!request.langSpecified) return;

        // The language must match the serverId of an open row. Otherwise the refusal leaves here,
        // before Language and Locale are touched or LanguageChosen is told.
        Refusal.Unless(GameRows.Shipped.Of<ConfGameLanguage>().Any(row => row.isOpen == 1 && row.serverId == request.lang));
        chosen.Language = request.lang;
        player.Get<Locale>().Choose(request.lang);
        player.Did(new LanguageChosen());
    }

    private sealed class Preferences
    {
        public bool Music { get; set; } = true;

        public bool Sound { get; set; } = true;

        public bool Push { get; set; } = true;

        public bool EasyColours { get; set; }

        /// <summary>Null until the player has chosen one; the device's language holds until then.</summary>
        public string? Language { get; set; }
    }
}
