using Tessaroon.Client;
using Tessaroon.Tools;

namespace Tessaroon.Protocol.Tests;

public sealed class CodeTextsTests
{
    [Fact]
    public void A_text_key_is_found_on_whatever_way_it_gets_to_the_player_and_nothing_else_is_taken_for_one()
    {
        var keys = CodeTexts.In(typeof(LanguageManager).Assembly, typeof(CodeTextsTests).Assembly)
            .Where(each => each.Method.Contains(nameof(CodeTextsTests))).Select(each => each.Key).Order();
        Assert.Equal(["sample_constant", "sample_evening", "sample_field", "sample_morning", "sample_night", "sample_override"], keys);
    }

    private abstract class Speaker
    {
        private const string Constant = "sample_constant";

        public string? Mood { get; init; }

        protected abstract string Farewell { get; }

        public void Speak(int hour)
        {
            var icon = hour switch { < 12 => "icon_sun", _ => "icon_moon" };
            Log.Info(icon);
            Tell(hour switch { < 6 => "sample_night", _ => hour > 12 ? "sample_evening" : "sample_morning" });
            Tell(Constant);
            Tell(Mood);
            Tell(Farewell);
        }

        private static void Tell(string? key) => TipManager.Instance.ShowErrorTip(key);
    }

    private sealed class Sample : Speaker
    {
        protected override string Farewell => "sample_override";

        public static Sample Cheerful() => new() { Mood = "sample_field" };
    }
}
