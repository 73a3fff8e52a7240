using Tessaroon.Client;
using Tessaroon.Tools;

namespace Tessaroon.Protocol.Tests;

public sealed class CodeTextsTests
{
    [Fact]
    public void A_text_key_is_found_on_whatever_way_it_gets_to_the_player_and_nothing_else_is_taken_for_one()
    {
        var keys = CodeTexts.In(typeof(LanguageManager).Assembly, typeof(CodeTextsTests).Assembly)
            .Where(each => each.Where.Contains(nameof(CodeTextsTests))).Select(each => each.Key).Order();
        Assert.Equal(
            [
                "sample_answer", "sample_constant", "sample_entry", "sample_evening", "sample_field", "sample_item", "sample_mark",
                "sample_morning", "sample_night", "sample_override", "sample_pair", "sample_yield",
            ],
            keys);
    }

    private interface IAnswer
    {
        string Answer();
    }

    private abstract class Speaker
    {
        private const string Constant = "sample_constant";

        private static readonly (string Icon, string Key)[] Pairs = [("icon_pair", "sample_pair")];

        private static readonly Dictionary<int, string> Entries = new() { [1] = "sample_entry" };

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

        public void SpeakOn(IAnswer answer, MarkAttribute mark)
        {
            foreach (var key in (string[])["sample_item"]) Tell(key);
            foreach (var key in Yield().Concat(Pairs.Select(pair => pair.Key))) Tell(key);
            foreach (var (icon, _) in Pairs) Log.Info(icon);
            if (Entries.TryGetValue(1, out var entry)) Tell(entry);
            Tell(answer.Answer());
            Tell(mark.Title);
        }

        private static IEnumerable<string> Yield()
        {
            yield return "sample_yield";
        }

        private static void Tell(string? key) => TipManager.Instance.ShowErrorTip(key);
    }

    [AttributeUsage(AttributeTargets.Class)]
    private sealed class MarkAttribute(string icon, string title) : Attribute
    {
        public string Icon => icon;

        public string Title => title;
    }

    [Mark("icon_mark", "sample_mark")]
    private sealed class Sample : Speaker, IAnswer
    {
        protected override string Farewell => "sample_override";

        public string Answer() => "sample_answer";

        public static Sample Cheerful() => new() { Mood = "sample_field" };
    }
}
