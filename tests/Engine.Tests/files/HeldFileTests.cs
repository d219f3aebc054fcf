/// <summary>
/// Checks that TryHold gives null while another holder has the file, and throws when its folder is
/// missing. Each using lets go before the next line tries again.
/// </summary>
public class HeldFileTests
{
    [Fact]
    public void A_held_file_is_refused_to_others_until_it_is_let_go_and_a_place_that_cannot_be_written_is_no_held_file()
    {
        string folder = Directory.CreateTempSubdirectory().FullName, file = Path.Combine(folder, "held");
        using (HeldFile.TryHold(file)) Assert.Null(HeldFile.TryHold(file));
        using (var free = HeldFile.TryHold(file)) Assert.NotNull(free);
        Assert.ThrowsAny<IOException>(() => HeldFile.TryHold(Path.Combine(folder, "missing", "held")));
    }
}
