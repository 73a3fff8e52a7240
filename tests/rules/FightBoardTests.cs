using static Tessaroon.Rules.Tests.FightSetup;

namespace Tessaroon.Rules.Tests;

public class FightBoardTests
{
    private static Fight Plain => Of([Hero()], [Foe()]);

    [Theory]
    [InlineData(0, 270369)]
    [InlineData(1, 270369)]
    [InlineData(-1, 253983)]
    public void The_dice_give_the_same_numbers_everywhere(int seed, int first) =>
        Assert.Equal(first, new FightDice(seed).Below(int.MaxValue));

    [Theory]
    [InlineData]
    [InlineData(1, 1, 1, 0, 0)]
    [InlineData(1, 0, 0, 0, 0)]
    [InlineData(-5, 1, 1, 1, int.MaxValue)]
    public void A_board_opens_without_a_line_and_with_a_move(params int[] weights)
    {
        for (var seed = 0; seed < 200; seed++)
        {
            var board = new Board(seed, weights);
            Assert.True(board.HasMove);
            Assert.DoesNotContain(Enumerable.Range(0, 35), cell => (cell % 7 < 5 && Same(cell, 1)) || (cell < 21 && Same(cell, 7)));

            bool Same(int cell, int step) => board[cell] == board[cell + step] && board[cell] == board[cell + (2 * step)];
        }
    }

    [Theory]
    [InlineData("EEMESDM", 31, 30, 3, Tile.None, 0)]
    [InlineData("MLEDMLS EEMESDM", 23, 30, 4, Tile.Line, 30)]
    [InlineData("MLEDMLS EEMEEDM", 23, 30, 5, Tile.Cross, 30)]
    [InlineData("SDELSDM MLEDMLS EEMESDM", 31, 30, 5, Tile.Cross, 30)]
    [InlineData("MMEDMLS EEMLSDM", 23, 30, 6, Tile.None, 0)]
    [InlineData("EE-ESDM", 30, 31, 3, Tile.None, 0)]
    public void A_swap_clears_its_lines_and_long_ones_leave_a_special(string rows, int from, int to, int cleared, Tile made, int where)
    {
        var clearing = Plain.Lay(rows).Tell(FightInput.Swap(from, to)).OfType<Happening.Cleared>().First().Clearing;
        Assert.Equal(cleared, clearing.Cells.Count);
        Assert.Equal(made == Tile.None ? [] : [(where, made)], clearing.Made);
    }

    [Theory]
    [InlineData("EEMESDM", 29, 30)]
    [InlineData("EEMLEDM", 32, 30)]
    [InlineData("MLSDMLE SEELSDM", 27, 28)]
    [InlineData("MLSDMEE SEDLSDM", 29, 28)]
    [InlineData("--M-SDM", 31, 30)]
    [InlineData("EEMESDM", 34, 35)]
    [InlineData("EEMESDM", -1, 0)]
    public void A_swap_without_a_line_costs_nothing(string rows, int from, int to)
    {
        var fight = Plain.Lay(rows);
        var before = fight.Board.ToArray();
        Assert.False(fight.Play(FightInput.Swap(from, to)));
        Assert.Equal(before, fight.Board.ToArray());
        Assert.Equal(0, fight.Moves);
    }

    [Theory]
    [InlineData("-DMLSDM", 7)]
    [InlineData("+DMLSDM", 11)]
    [InlineData("-DM+SDM", 11)]
    [InlineData("-LSDMLS +DMLSDM", 17)]
    [InlineData("ML-DMLS -DMLSDM", 7)]
    public void A_tapped_special_sets_off_those_in_its_way(string rows, int cleared) =>
        Assert.Equal(cleared, Plain.Lay(rows).Tell(FightInput.Tap(28)).OfType<Happening.Cleared>().First().Clearing.Cells.Count);

    [Fact]
    public void Tokens_fall_into_the_gaps()
    {
        var (before, _, _, after) = Plain.Pass().OfType<Happening.Cleared>().First().Clearing;
        Assert.Equal(before[..28], after[7..]);
        Assert.DoesNotContain(Tile.None, after);
    }

    [Theory]
    [InlineData("-DM+SDM", 2, 31)]
    [InlineData("EEMESD-", 2, 34)]
    [InlineData("SDELSDM MEDEELS SDMLSDM", 1, 23)]
    public void Auto_prefers_a_cross_then_a_line_then_the_swap_that_clears_most(string rows, int type, int cell)
    {
        var input = AutoPlayer.Next(Plain.Lay(rows));
        Assert.Equal((type, cell), ((int)input.Type, input.First));
    }
}
