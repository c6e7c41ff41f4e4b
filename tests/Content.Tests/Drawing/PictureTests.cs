/*
 * Makes pictures from small SVG drawings and checks where they lie and which colours they get.
 * Each test fills a Workshop, whose Open runs the content tool, asserts that it told no errors and
 * returns the store to look into. The expected areas follow from the drawing by hand, with y
 * turned to point upwards.
 */
namespace Lumaren.Content.Tests;

public class PictureTests
{
    [Fact]
    public void A_marked_element_is_drawn_around_its_own_origin_with_the_styles_of_its_drawing()
    {
        using var shop = new Workshop().With("content/pictures/ui.svg", Workshop.Svg("""
            <style>.red { fill: #FF0000 } .skin { color: #00FF00 }</style>
            <defs>
              <rect id="box" x="-10" y="-20" width="20" height="20"/>
              <rect id="soft" class="tint" fill="currentColor" width="8" height="8"/>
            </defs>
            <g class="red" transform="translate(500 500)">
              <use data-picture="red" href="#box" transform="translate(40 50)"/>
              <use data-picture="placed" href="#box" x="30" y="9" data-scale="1" data-nine="1 2 3 4"/>
            </g>
            <use data-picture="green" href="#soft" class="skin"/>
            """, "viewBox=\"0 0 9 9\" stroke=\"#0000FF\" stroke-width=\"4\""));
        var store = shop.Open();

        // Two pixels of outline and one clear pixel around it.
        Assert.Equal(new Area(-13, -3, 26, 26), store.Picture("ui/red").Bounds);
        Assert.Equal(new Colour(255, 0, 0), ColourAt(store, "ui/red", 0.5f, 0.5f));
        // The picture is 26 high, so 0.07 lies 1.8 units in: past the clear margin and within the
        // outline, which runs from 1 to 5.
        Assert.Equal(new Colour(0, 0, 255), ColourAt(store, "ui/red", 0.5f, 0.07f));
        Assert.Equal(new Area(-12, -2, 24, 24), store.Picture("ui/placed").Bounds);
        Assert.Equal(new Borders(1, 2, 3, 4), store.Picture("ui/placed").Borders);
        Assert.Equal(new Colour(0, 255, 0), ColourAt(store, "ui/green", 0.5f, 0.5f));
    }

    [Fact]
    public void A_drawing_without_marks_is_one_picture()
    {
        using var shop = new Workshop().With("content/pictures/start/loading.svg", Workshop.Svg("""
            <defs><rect id="box" width="20" height="10" fill="#FF0000"/></defs><use href="#box" x="30" y="40"/>
            """));

        // The box covers y 40 to 50, which is -50 to -40 when turned upwards; a clear margin of 1
        // makes that -51 and a height of 12. Without a mark the place of the use counts.
        Assert.Equal(new Area(29, -51, 22, 12), shop.Open().Picture("start/loading").Bounds);
    }

    private static Colour ColourAt(ContentStore store, string name, float x, float y)
    {
        var region = store.Picture(name).Regions.Single();
        var page = Pages.Get(region.Page);
        // Row times page width plus column, at four bytes a pixel. x and y are fractions of the
        // region and must stay below 1.
        var at = ((int)((region.Uv.Bottom + region.Uv.Height * y) * page.Height) * page.Width + (int)((region.Uv.Left + region.Uv.Width * x) * page.Width)) * 4;
        return new Colour(page.Pixels[at], page.Pixels[at + 1], page.Pixels[at + 2], page.Pixels[at + 3]);
    }
}
