namespace Tessaroon.Engine.Tests;

public class TextLayoutTests : TextTest
{
    private const string Sentence = "Sun, soil and one very proud rooster who never sleeps at all.";

    [Fact]
    public void Preferred_sizes_are_right_in_the_same_statement()
    {
        var text = Write(new() { Value = "Farm", Lines = 0 }, width: 500, height: 10);
        var (width, height) = (text.PreferredWidth, text.PreferredHeight);
        Assert.Equal(49, height);

        text.FontSize = 80;
        Assert.Equal(2 * width, text.PreferredWidth, tolerance: 2);
        text.FontSize = 40;
        text.Value = Sentence;
        Assert.Equal(146, text.PreferredHeight);
        text.Transform.Width = text.PreferredWidth;
        Assert.Equal(height, text.PreferredHeight);
    }

    [Theory]
    [InlineData("a\nb", 0, 0, 97)]
    [InlineData("a\nb", -30, 0, 85)]
    [InlineData("a<br>b<br>", 0, 50, 186)]
    [InlineData("aaaaa bbbbb", 0, 50, 97)]
    [InlineData("农场\n👍", 0, 0, 97)]
    [InlineData("a<size=80>b", 0, 0, 97)]
    public void Lines_are_as_high_as_their_largest_letters_plus_the_spacing(string value, float line, float gap, float height) =>
        Assert.Equal(height, Write(new() { Value = value, Lines = 0, LineSpacing = line, ParagraphSpacing = gap }, 150).PreferredHeight);

    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 2)]
    [InlineData(0, 2)]
    public void A_long_text_shrinks_just_until_it_fits(int lines, int lineCount)
    {
        var text = Write(new() { Value = Sentence, Lines = lines }, width: 500);
        var size = text.Laid.Lines[0].Size;
        var larger = Write(new() { Value = Sentence, Lines = lines, FontSize = size + 1, Overflow = TextOverflow.Spill }, width: 500).Laid;

        Assert.Equal(lineCount, text.Laid.Lines.Length);
        Assert.True(text.Laid.Size.X <= 500.01f);
        Assert.True(larger.Size.X > 500 || larger.Lines.Length > lineCount);
    }

    [Theory]
    [InlineData("Watchtowerkeeper", 1, false)]
    [InlineData("The Watchtowerkeeper", 2, false)]
    [InlineData("Lighthouse-keeper", 2, true)]
    [InlineData("农场农场农场农场农场", 2, true)]
    [InlineData("เกาะเกาะเกาะเกาะ", 2, true)]
    [InlineData("والاستراتيجيات", 1, false)]
    [InlineData("अंतर्राष्ट्रीयकरणवादीहरू", 1, false)]
    public void A_text_of_two_lines_shrinks_rather_than_break_a_word(string value, int lineCount, bool keepsItsSize)
    {
        var text = Write(new() { Value = value, Lines = 2 }, width: 240);

        Assert.Equal((lineCount, keepsItsSize), (text.Laid.Lines.Length, text.Laid.Lines[0].Size == text.FontSize));
        Assert.False(text.Laid.BreaksWord);
    }

    [Theory]
    [InlineData(Sentence, 1, TextOverflow.Ellipsis, 40)]
    [InlineData(Sentence, 1, TextOverflow.Shrink, 16)]
    [InlineData(Sentence, 1, TextOverflow.Shrink, 36, 36)]
    [InlineData(Sentence, 2, TextOverflow.Ellipsis, 40)]
    [InlineData("one\ntwo\nthree", 2, TextOverflow.Ellipsis, 40)]
    [InlineData("one\n\nthree", 2, TextOverflow.Ellipsis, 40)]
    public void What_cannot_fit_ends_in_an_ellipsis(string value, int lines, TextOverflow overflow, float size, float smallest = 16)
    {
        var layout = Write(new() { Value = value, Lines = lines, Overflow = overflow, SmallestSize = smallest }, width: 300).Laid;

        Assert.Equal((lines, size), (layout.Lines.Length, layout.Lines[0].Size));
        Assert.True(layout.Size.X <= 300.01f);
        Assert.Equal(Write(new() { Value = "…" }).Laid.Runs[0].Glyphs[0], layout.Runs[^1].Glyphs[^1]);
    }

    [Fact]
    public void Empty_lines_at_the_end_are_cut_without_an_ellipsis()
    {
        var layout = Write(new() { Value = "one\n\n \n", Lines = 2, Overflow = TextOverflow.Ellipsis }).Laid;
        Assert.Equal((2, 3), (layout.Lines.Length, layout.Runs.Sum(run => run.Glyphs.Length)));
    }

    [Fact]
    public void Plain_text_shows_its_tags()
    {
        var text = Write(new() { Value = "<link=id>title</link>" });
        Assert.Equal(("title", "id"), (text.Laid.Text.Shown, text.LinkAt(Display.Size / 2)));

        text.Rich = false;
        Assert.Equal(text.Value.Length, text.CharacterCount);
    }

    [Theory]
    [InlineData(10, -20, null)]
    [InlineData(10, -70, "first")]
    [InlineData(10, -120, "second")]
    [InlineData(400, -70, null)]
    [InlineData(10, -170, null)]
    public void A_link_is_found_under_a_point_of_the_screen(float x, float y, string? link)
    {
        var text = Write(new() { Value = "See\n<link=first>this</link>\n<link=\"second\">that</link>", Alignment = Alignment.TopLeft });
        text.Transform.Scale = new(0.5f);
        text.Transform.Rotation = 30;

        Assert.Equal(link, text.LinkAt(text.Transform.LocalToScreen(new(x - 300, y + 50))));
    }

    [Theory]
    [InlineData("Ферма Ⅰ Ⅹ çiftlik Nông trại Größe")]
    [InlineData("农场 農場アップ 농장")]
    [InlineData("ฟาร์ม")]
    [InlineData("مزرعة")]
    [InlineData("👍🏽❤️")]
    public void Every_language_has_its_glyphs(string value) =>
        Assert.DoesNotContain((ushort)0, Write(new() { Value = value }).Laid.Runs.SelectMany(run => run.Glyphs));

    [Fact]
    public void A_rare_letter_is_found_after_many_that_no_font_has()
    {
        var unknown = string.Concat(Enumerable.Range(0x20B90, 15).Select(char.ConvertFromUtf32));
        Assert.NotEqual(0, Write(new() { Value = $"农{unknown}𠮷" }).Laid.Runs[^1].Glyphs[^1]);
    }

    /// <summary>Brackets are turned where they read from right to left, which the expected order does not show.</summary>
    [Theory]
    [InlineData("אבג won a fight", "גבא won a fight")]
    [InlineData("\u202EAda\u2067 won\u200F 3 of 5", "Ada won 3 of 5")]
    [InlineData("Say אב (גד) twice", "Say )דג( בא twice")]
    [InlineData("אבגד Ada 1,234 הוז", "זוה Ada 1,234 דגבא")]
    [InlineData("אב 5% גד", "דג 5% בא")]
    [InlineData("٣٫١٤", "٣٫١٤")]
    [InlineData("كيف؟ asks Ada now", "؟فيك asks Ada now")]
    [InlineData("Led by \u2068אבג דהו זחט\u2069", "Led by טחז והד גבא")]
    [InlineData("3. \u2068אבגד\u2069: 12 points", "3. דגבא: 12 points")]
    [InlineData("\u2068אבגד\u2069: ok", "דגבא: ok")]
    [InlineData("\u2068אבגד\u2069 12 (\u2068הו\u2069) 5", "דגבא 12 (וה) 5")]
    [InlineData("By \u2068אב 12 גד\u2069 34", "By דג 12 בא 34")]
    [InlineData("By \u2068Ada אב) Bo\u2069 (5)", "By Ada בא) Bo (5)")]
    [InlineData("אבגדהוזח \u2068Ada טי 12\u2069 כל", "לכ Ada 12 יט חזוהדגבא")]
    [InlineData("אבגדהוזח Ada \u2068טי 12\u2069 Bo", "Ada 12 יט Bo חזוהדגבא")]
    [InlineData("\u2068אבגד ok.\u2069", ".ok דגבא")]
    [InlineData("\u2069By \u2068אבג, ok", "By ok ,גבא")]
    [InlineData("\u2068אב\u202E\u2067גד\u2069 12 (5)", "דגבא 12 (5)")]
    public void Mixed_directions_keep_their_order_whatever_marks_a_name_holds(string value, string seen)
    {
        var layout = Write(new() { Value = value }).Laid;
        var characters = layout.Runs.SelectMany(run => run.Characters.Zip(run.Places)).OrderBy(glyph => glyph.Second.X);
        Assert.Equal(seen, string.Concat(characters.Select(glyph => value[glyph.First]).Where(character => character < '\u2000')));
    }

    [Fact]
    public void A_blank_before_a_fenced_name_hangs_over_the_end_of_its_line()
    {
        var layout = Write(new() { Value = "Ada \u2068אבגד\u2069", Lines = 0, Overflow = TextOverflow.Spill }, width: 150).Laid;
        Assert.Equal((2, Write(new() { Value = "Ada" }).Laid.Size.X), (layout.Lines.Length, layout.Lines[0].Width));
    }

    [Theory]
    [InlineData("农场每天都有新菜。快来", "农场每天都|有新菜。快|来")]
    [InlineData("农场每天都\U00023001有", "农场每天都|\U00023001有")]
    [InlineData("农场每天。10个", "农场每天。|10个")]
    [InlineData("农场每天——早", "农场每天|——早")]
    [InlineData("他说了一句“早安”就走了", "他说了一句|“早安”就走|了")]
    [InlineData("ゆっくりチョットまって", "ゆっくり|チョット|まって")]
    [InlineData("ｱｲｳｴｵｶｷｸｹｺ｡ｱ", "ｱｲｳｴｵｶｷｸｹ|ｺ｡ｱ")]
    [InlineData("农场每天都\u2060有", "农场每天|都\u2060有")]
    [InlineData("เกาะเกาะเกาะ", "เกาะเกาะ|เกาะ")]
    [InlineData("One half-price 5-10 egg", "One half-|price 5-10 |egg")]
    [InlineData(@"Farm\Bakery/Mill", @"Farm\|Bakery/|Mill")]
    public void Lines_end_where_their_language_lets_them(string value, string lines)
    {
        var layout = Write(new() { Value = value, Lines = 0, Overflow = TextOverflow.Spill }, width: 204).Laid;
        Assert.Equal(lines, string.Join('|', layout.Lines.Select(line => value[line.Start..line.End])));
    }

    [Theory]
    [InlineData(2, TextOverflow.Shrink, "Watchtower-|keeper")]
    [InlineData(0, TextOverflow.Spill, "Watchtowe|r-keeper")]
    [InlineData(2, TextOverflow.Shrink, "Watchtower: |keeper")]
    public void A_hyphen_or_colon_without_room_begins_no_line(int lineCount, TextOverflow overflow, string lines)
    {
        var width = Write(new() { Value = "Watchtower" }).PreferredWidth;
        var layout = Write(new() { Value = lines.Replace("|", ""), Lines = lineCount, Overflow = overflow }, width).Laid;
        Assert.Equal(lines, string.Join('|', layout.Lines.Select(line => layout.Text.Shown[line.Start..line.End])));
    }

    [Fact]
    public void A_long_row_of_exclamation_marks_fills_the_line_behind_its_word()
    {
        var layout = Write(new() { Value = "Yes" + new string('!', 60), Lines = 0 }, 200).Laid;
        Assert.StartsWith("Yes!!!", layout.Text.Shown[..layout.Lines[0].End]);
    }

    [Theory]
    [InlineData("One very proud egg", Alignment.Centre, "One very |proud egg")]
    [InlineData("One very proud egg", Alignment.Left, "One very proud |egg")]
    [InlineData("Sack of eggs", Alignment.Centre, "Sack of |eggs")]
    public void No_last_word_stands_alone_below_centred_lines(string value, Alignment alignment, string lines)
    {
        var width = Write(new() { Value = value[..value.LastIndexOf(' ')] }).PreferredWidth;
        var layout = Write(new() { Value = value, Lines = 0, Alignment = alignment, Overflow = TextOverflow.Spill }, width).Laid;
        Assert.Equal(lines, string.Join('|', layout.Lines.Select(line => value[line.Start..line.End])));
    }

    [Theory]
    [InlineData("صباح الخير يا أصدقاء المدينة", false)]
    [InlineData("Ada: \u2068صباح الخير يا أصدقاء المدينة\u2069", false)]
    [InlineData("\u2068صباح\u2069: good morning to you all", true)]
    public void The_ellipsis_stands_where_the_words_that_are_cut_would_go_on(string value, bool isAtTheRight)
    {
        var layout = Write(new() { Value = value, Overflow = TextOverflow.Ellipsis }, width: 200).Laid;
        var ellipsis = Write(new() { Value = "…" }).Laid.Runs[0].Glyphs;
        Assert.Equal(isAtTheRight, layout.Runs.MaxBy(run => run.Right)!.Glyphs.SequenceEqual(ellipsis));
        Assert.InRange(layout.Size.X, 150, 200.01f);
    }

    [Fact]
    public void Arabic_lines_begin_at_the_right()
    {
        var layout = Write(new() { Value = "مرحبا بكم\nمرحبا", Lines = 0, Alignment = Alignment.TopLeft }).Laid;
        Assert.Equal(layout.Size.X, layout.Lines[1].Left + layout.Lines[1].Width, 0.01f);
    }

    [Theory]
    [InlineData("a-->b")]
    [InlineData("سلام")]
    public void A_caret_moves_with_each_letter_even_if_some_share_a_glyph(string value)
    {
        var layout = Write(new() { Value = value }).Laid;
        var places = Enumerable.Range(0, value.Length + 1).Select(index => layout.CaretX(index, layout.Lines[0])).Order().ToList();
        Assert.All(places.Zip(places[1..]), each => Assert.True(each.Second > each.First + 2));
    }

    /// <summary>So they are typed in Malayalam, Hindi and Persian before the next letter comes.</summary>
    [Theory]
    [InlineData("ന്\u200D")]
    [InlineData("क्\u200D")]
    [InlineData("می\u200C")]
    [InlineData("a\u200D \u200D")]
    public void A_caret_stands_behind_a_joiner_at_the_end(string value)
    {
        var layout = Write(new() { Value = value, GoesByFirstLetter = true }).Laid;
        Assert.Equal(layout.Lines[0].IsRightToLeft ? 0 : layout.Size.X, layout.CaretX(value.Length, layout.Lines[0]), 0.01f);
    }

    [Fact]
    public void A_blank_counts_at_the_end_of_a_text_but_not_where_a_line_wraps()
    {
        var (word, typed) = (Write(new() { Value = "Ada" }).Laid, Write(new() { Value = "Ada " }).Laid);
        Assert.True(typed.CaretX(4, typed.Lines[0]) > word.CaretX(3, word.Lines[0]) + 5);
        Assert.True(typed.Size.X > word.Size.X + 5);
        Assert.Equal(word.Size.X, Write(new() { Value = "Ada Ada", Lines = 0 }, width: 120).Laid.Size.X);
    }

    [Theory]
    [InlineData("Ada", 0)]
    [InlineData("Ada", 1)]
    [InlineData("مرحبا", 0)]
    public void Blanks_at_the_end_neither_push_a_text_out_of_its_box_nor_shrink_it(string word, int lines)
    {
        var text = Write(new() { Value = word + new string(' ', 50) + '\u2069', Lines = lines }, width: 200);
        Assert.Equal(text.FontSize, text.Laid.Lines[0].Size);
        Assert.All(text.Laid.Runs, run => Assert.True(run.Left >= 0 && run.Right <= 200.1f && text.Laid.Size.X <= 200.1f));
    }

    [Theory]
    [InlineData("⭐⚡☕⚽⛔❤\uFE0F👍✌🏽☝🏿⛹🏻‍♀\uFE0F", true)]
    [InlineData("♥✓★☆→❤⭐\uFE0E☕\uFE0E", false)]
    public void Emoji_are_coloured_and_ordinary_signs_are_letters(string value, bool isColoured) =>
        Assert.All(Write(new() { Value = value }).Laid.Runs, run => Assert.Equal(isColoured, run.Font.IsColoured));

    [Theory]
    [InlineData("en", "zh", true)]
    [InlineData("zh-TW", "zh", false)]
    [InlineData("ja", "zh", false)]
    [InlineData("ja", "ko", false)]
    public void Chinese_characters_take_the_forms_of_the_language_and_else_those_of_China(string one, string other, bool areEqual)
    {
        Assert.Equal(areEqual, GlyphIn(one) == GlyphIn(other));

        ushort GlyphIn(string language)
        {
            Fonts.Language = language;
            return Write(new() { Value = "返" }).Laid.Runs[0].Glyphs[0];
        }
    }

    [Fact]
    public void A_broken_font_names_itself_and_another_stands_in()
    {
        Assert.True(Fonts.Open("Torn", [1, 2, 3]).Has('A'));
        Assert.Contains("Torn", Assert.Single(TakeErrors()));
    }

    [Fact]
    public void No_mix_of_odd_characters_tags_and_sizes_fails()
    {
        string[] pieces =
        [
            "a", "word ", " ", "\n", "\t", "\0", "\uD83D", "\uDC4D", "\u0301", "\u200D", "\u202E", "\u2028", "\u0085", "\u2068", "\u2069",
            "\uFFFC", "\u00AD", "农", "مرحبا ", "👨‍👩‍👧", "\U0010FFFF", "<sprite=a>",
            "<size=1e30>", "<size=NaN>", "<size=-99>", "</size>", "<u>", "<link=a>", "<color=red>", "fi",
        ];
        var random = new Random(1);
        for (var i = 0; i < 400; i++)
        {
            var value = string.Concat(random.GetItems(pieces, random.Next(12)));
            var text = new Text { Value = value, Lines = i % 3, Overflow = (TextOverflow)(i / 3 % 3), VisibleCharacters = random.Next(20) };
            Assert.True(Write(text, random.Next(-20, 300)).PreferredHeight > 0, value);
        }
        Host.Settle();
    }
}
