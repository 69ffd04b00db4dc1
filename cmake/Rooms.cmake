# Classes that register themselves by name are found only when their whole library is linked.
function(link_all_classes target)
  set_target_properties(${target} PROPERTIES LINK_LIBRARY_OVERRIDE "WHOLE_ARCHIVE,game,workbench,engine-ui,engine-motion")
endfunction()

# Compiles the library headers that nearly every file needs once for all files of a target. A file still has to include
# what it uses.
function(precompile_libraries target)
  target_precompile_headers(${target} PRIVATE
    <algorithm> <array> <atomic> <boost/describe.hpp> <boost/mp11/algorithm.hpp> <charconv> <cmath> <coroutine> <deque>
    <fmt/format.h> <functional> <map> <memory> <mutex> <nlohmann/json.hpp> <optional> <set> <span> <string>
    <string_view> <unordered_map> <variant> <vector> ${ARGN})
endfunction()

# The compiler needs a second to start, which is longer than most files take. So small files of a folder are compiled
# together, up to so many bytes; a change in one of them costs no more than a change in a large file.
# That is why files of one folder can't use the same private name, `static` or not.
function(compile_neighbours_together target most_bytes)
  set_target_properties(${target} PROPERTIES UNITY_BUILD ON UNITY_BUILD_MODE GROUP)
  get_target_property(sources ${target} SOURCES)
  foreach(source IN LISTS sources)
    file(SIZE ${source} bytes)
    if(bytes GREATER most_bytes)
      continue()
    endif()
    get_filename_component(folder ${source} DIRECTORY)
    file(RELATIVE_PATH folder ${CMAKE_SOURCE_DIR} ${folder})
    string(MAKE_C_IDENTIFIER ${folder} folder)
    math(EXPR bytes_in_${folder} "${bytes_in_${folder}} + ${bytes}")
    if(NOT DEFINED group_in_${folder} OR bytes_in_${folder} GREATER most_bytes)
      get_filename_component(first ${source} NAME_WE)
      set(group_in_${folder} ${folder}_${first})
      set(bytes_in_${folder} ${bytes})
    endif()
    set_source_files_properties(${source} PROPERTIES UNITY_GROUP ${group_in_${folder}})
  endforeach()
endfunction()

# The folders of the sources and the build, for tests.
set(TEST_FOLDERS SOURCE_DIR="${CMAKE_SOURCE_DIR}" BINARY_DIR="${CMAKE_BINARY_DIR}")

# A room is a folder of sources that becomes one library, together with its tests in tests/<path of the folder>.
#
#   room(engine/Core LINK fmt::fmt)
#
# makes the library engine-core from engine/Core/**.cpp and, where there are any, the programs engine-core-tests and
# engine-core-bench. Benchmarks are built only when they are asked for.
function(room path)
  cmake_parse_arguments(ROOM "" "" "LINK;PRIVATE" ${ARGN})
  string(TOLOWER "${path}" name)
  string(REPLACE "/" "-" name "${name}")

  file(GLOB_RECURSE sources CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/${path}/*.cpp)
  list(FILTER sources EXCLUDE REGEX "/Main\\.cpp$")
  if(sources)
    add_library(${name} STATIC ${sources})
    target_link_libraries(${name} PUBLIC ${ROOM_LINK} PRIVATE ${ROOM_PRIVATE})
    compile_neighbours_together(${name} 12000)
  else()
    add_library(${name} INTERFACE)
    target_link_libraries(${name} INTERFACE ${ROOM_LINK} ${ROOM_PRIVATE})
  endif()

  file(GLOB_RECURSE tests CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/tests/${path}/*Tests.cpp)
  if(tests)
    add_executable(${name}-tests ${tests})
    target_link_libraries(${name}-tests PRIVATE ${name} GTest::gmock GTest::gtest_main)
    target_compile_definitions(${name}-tests PRIVATE ${TEST_FOLDERS})
    target_compile_options(${name}-tests PRIVATE -O0)
    compile_neighbours_together(${name}-tests 24000)
    link_all_classes(${name}-tests)
    file(RELATIVE_PATH folder ${CMAKE_SOURCE_DIR} ${CMAKE_CURRENT_BINARY_DIR})
    file(APPEND ${CMAKE_BINARY_DIR}/tests.txt "${folder}/${name}-tests\n")
  endif()

  file(GLOB_RECURSE benches CONFIGURE_DEPENDS ${CMAKE_SOURCE_DIR}/tests/${path}/*Bench.cpp)
  if(benches)
    add_executable(${name}-bench EXCLUDE_FROM_ALL ${benches})
    link_all_classes(${name}-bench)
    target_link_libraries(${name}-bench PRIVATE ${name} benchmark::benchmark benchmark::benchmark_main)
    target_compile_definitions(${name}-bench PRIVATE ${TEST_FOLDERS})
    add_dependencies(benches ${name}-bench)
  endif()
endfunction()
