using System.Text.RegularExpressions;
using app.debug;

public class ContentTests
{
    [Fact]
    public void Everything_that_the_game_names_has_been_made()
    {
        var check = new ContentCheck();
        Assert.True(check.gaps.Count == 0, string.Join('\n', check.gaps));
    }

    [Fact]
    public void The_pages_link_to_files_that_are_there()
    {
        string root = Path.GetFullPath(Path.Combine(Assets.Root, "..", ".."));
        string[] pages = [Path.Combine(root, "README.md"),
            .. new[] { "docs", "assets", "tools", "tests" }.SelectMany(folder => Directory.GetFiles(Path.Combine(root, folder), "*.md", SearchOption.AllDirectories))];
        var broken = from page in pages
                     from Match link in Regex.Matches(File.ReadAllText(page), @"\]\((?!https?:)([^)#]+)")
                     where !Path.Exists(Path.Combine(Path.GetDirectoryName(page)!, link.Groups[1].Value))
                     select $"{Path.GetFileName(page)}: {link.Groups[1].Value}";
        Assert.Empty(broken);
    }
}
